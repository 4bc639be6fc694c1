import { useTranslation } from 'react-i18next';

import { BaseScreen, type BaseScreenProps } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';

interface ChatScreenProps extends Pick<BaseScreenProps, 'children' | 'hideBottomTabBar'> {
  onCancel: () => void;
}

/** The frame of the screens before and after a chat. */
export function ChatScreen({ onCancel, ...props }: ChatScreenProps) {
  const { t } = useTranslation();
  return (
    <BaseScreen
      {...props}
      screenTitle={t('screens.liveChat.liveChat')}
      headerLeft={{
        element: <ScreenButtonText title={t('screens.general.cancel')} />,
        testID: 'chat-cancel-btn',
        onPress: onCancel,
      }}
    />
  );
}
