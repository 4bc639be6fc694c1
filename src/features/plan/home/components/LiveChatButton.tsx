import { useTranslation } from 'react-i18next';

import { useFeaturePermission } from '@core/api/resourceHooks';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { IconButton } from '@ui/components/IconButton';
import { ChatIcon } from '@ui/icons/ChatIcon';

/** Floats over the dashboard. */
export function LiveChatButton() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (!useFeaturePermission(RESOURCE_NAME.LIVE_CHAT)) return null;
  return (
    <IconButton
      testID="live-chat-btn"
      aria-label={t('screens.home.liveChat')}
      icon={<ChatIcon size={28} strokeWidth={2} color="$white" />}
      position="absolute"
      right={15}
      bottom={20}
      boxShadow="0 2px 8px #00000040"
      onPress={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.LIVE_CHAT_ENTRY)}
    />
  );
}
