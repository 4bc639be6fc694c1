import { useTranslation } from 'react-i18next';

import { Row } from '@ui/primitives/Box';

import '@ui/controlTexts';
import { PageDots } from './PageDots';
import type { PageIndicatorProps } from './pageIndicatorProps';

const steps = { increment: 1, decrement: -1 };

/** Screen readers tell the page, and turn it with a swipe up or down. */
export const PageIndicator = ({ activePage, totalPageCount, onTurn, ...props }: PageIndicatorProps) => {
  const { t } = useTranslation();
  return (
    <Row
      accessible={totalPageCount > 1}
      accessibilityRole="adjustable"
      // Of what is adjusted, the value is read out anew and the label isn't.
      aria-valuetext={t('controls.page', { page: activePage, total: totalPageCount })}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onTurn(steps[nativeEvent.actionName as keyof typeof steps] ?? 0)
      }
      justifyContent="center"
      py={16}
      {...props}
    >
      <PageDots activePage={activePage} totalPageCount={totalPageCount} />
    </Row>
  );
};
