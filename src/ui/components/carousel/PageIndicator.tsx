import { useTranslation } from 'react-i18next';

import { Row } from '@ui/primitives/Box';

import { PageDots } from './PageDots';
import type { PageIndicatorProps } from './pageIndicatorProps';

const steps = { increment: 1, decrement: -1 };

/** Screen readers announce the current page and change it with a swipe up or down. */
export const PageIndicator = ({ activePage, totalPageCount, onPageStep, ...props }: PageIndicatorProps) => {
  const { t } = useTranslation();
  return (
    <Row
      accessible={totalPageCount > 1}
      accessibilityRole="adjustable"
      // Screen readers re-announce an adjustable's value when it changes, but not its label.
      aria-valuetext={t('controls.page', { page: activePage, total: totalPageCount })}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onPageStep(steps[nativeEvent.actionName as keyof typeof steps] ?? 0)
      }
      justifyContent="center"
      py={16}
      {...props}
    >
      <PageDots activePage={activePage} totalPageCount={totalPageCount} />
    </Row>
  );
};
