import { useTranslation } from 'react-i18next';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Row } from '@ui/primitives/Box';
import { Pressable } from '@ui/primitives/Pressable';

import { PageDots } from './PageDots';
import type { PageIndicatorProps } from './pageIndicatorProps';

/** Visually hidden, but announced by screen readers when it changes. */
const visuallyHidden = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
} as const;

/** A mouse or a keyboard can't swipe, so there are buttons beside the dots. */
export const PageIndicator = ({ activePage, totalPageCount, onPageStep, ...props }: PageIndicatorProps) => {
  const { t } = useTranslation();
  const arrow = (direction: 'left' | 'right') => {
    const isEnabled = direction === 'left' ? activePage > 1 : activePage < totalPageCount;
    return (
      <Pressable
        aria-label={t(direction === 'left' ? 'controls.previousPage' : 'controls.nextPage')}
        disabled={!isEnabled}
        onPress={() => onPageStep(direction === 'left' ? -1 : 1)}
        p={12}
        opacity={isEnabled ? 1 : 0.3}
      >
        <ChevronIcon direction={direction} size={20} color="$activePagination" />
      </Pressable>
    );
  };

  return (
    <Row alignItems="center" justifyContent="center" gap={4} {...props}>
      {totalPageCount > 1 ? arrow('left') : null}
      {/* High contrast (forced colors) would remove the background color that makes a dot. */}
      <div style={{ forcedColorAdjust: 'none' }}>
        <PageDots activePage={activePage} totalPageCount={totalPageCount} />
      </div>
      <span aria-live="polite" style={visuallyHidden}>
        {t('controls.page', { page: activePage, total: totalPageCount })}
      </span>
      {totalPageCount > 1 ? arrow('right') : null}
    </Row>
  );
};
