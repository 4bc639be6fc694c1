import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';
import { CheckCircleIcon } from '@ui/icons/CheckCircleIcon';
import { CloseCircleIcon } from '@ui/icons/CloseCircleIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

const icons = {
  success: { Icon: CheckCircleIcon, light: '$green4', dark: '$green4Dark' },
  warning: { Icon: AlertTriangleIcon, light: '$yellow4', dark: '$yellow3Dark' },
  error: { Icon: CloseCircleIcon, light: '$red3', dark: '$red3Dark' },
} as const;

export function CoverageInfoMessage({ message, icon }: { message: string; icon: keyof typeof icons }) {
  const { Icon, light, dark } = icons[icon];
  return (
    <Row gap={10}>
      <Column pt={3}>
        <Icon size={18} color={useIsDarkMode() ? dark : light} testID={`${icon}-icon`} />
      </Column>
      <Paragraph flex={1}>{message}</Paragraph>
    </Row>
  );
}
