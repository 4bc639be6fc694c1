import { lineIcon, type LineIconProps } from './lineIcon';

const chevrons = {
  up: lineIcon('M6 15l6-6l6 6'),
  right: lineIcon('M9 6l6 6l-6 6'),
  down: lineIcon('M6 9l6 6l6-6'),
  left: lineIcon('M15 6l-6 6l6 6'),
};

export interface ChevronIconProps extends LineIconProps {
  direction?: keyof typeof chevrons;
}

export const ChevronIcon = ({ direction = 'right', ...props }: ChevronIconProps) => {
  const Chevron = chevrons[direction];
  return <Chevron {...props} />;
};
