import { useContext, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type HostInstance, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { usePinSheet } from '@features/map/store';
import { WebView } from '@platform/webView';
import { Button } from '@ui/components/Button';
import { SwipeableSheet } from '@ui/components/SwipeableSheet';
import { fullSnapPoint } from '@ui/components/snapPoints';
import { ChatIcon } from '@ui/icons/ChatIcon';
import { Layer } from '@ui/overlay/Layer';
import { type BoxProps, Column, Row } from '@ui/primitives/Box';
import { KeyboardInset } from '@ui/primitives/KeyboardInset';
import { Heading } from '@ui/primitives/Paragraph';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import { APP_Z_INDEX } from '@ui/theme/zIndex';

const snapPoints = [fullSnapPoint, 0];
const titleBarHeight = 52;

/**
 * The sandbox's conversation page. The member can minimize it and go on using the app. It stays mounted meanwhile, so
 * that a half-typed message isn't lost.
 */
export function ChatWindow({ url }: { url: string }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(true);
  const { top: statusBar = 0, bottom: systemBar = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  // The sheet of a map's pin has its buttons where the minimized chat usually is.
  const hasPinSheet = usePinSheet(({ isShown }) => isShown);
  const aboveSheet = useActiveTheme().isTextLarge ? '52%' : '35%';
  const title = t('screens.liveChat.liveChat');
  const minimize = () => setIsOpen(false);
  // On iOS, `display: none` removes the native views, and the page with them.
  const hidden: BoxProps = Platform.OS === 'ios' ? { opacity: 0 } : { display: 'none' };
  const restoreButton = useRef<HostInstance>(null);
  useEffect(() => restoreButton.current?.focus(), [isOpen]);
  return (
    <Layer zIndex={APP_Z_INDEX.CHAT}>
      <SwipeableSheet
        open
        modal={false}
        hideOverlay
        hideHandle
        dismissOnSnapToBottom={isOpen}
        snapPoints={snapPoints}
        position={isOpen ? 0 : 1}
        onPositionChange={(position) => setIsOpen(position === 0)}
        onOpenChange={minimize}
        frameProps={isOpen ? undefined : hidden}
        // The conversation scrolls.
        dragHeight={titleBarHeight}
        aria-label={isOpen ? title : undefined}
        testID="chat-window"
      >
        <KeyboardInset top={statusBar}>
          <Row alignItems="center" justifyContent="space-between" pl={16} pr={8} py={4}>
            <Heading size="$3">{title}</Heading>
            <Button variant="tertiary" buttonText={t('screens.liveChat.minimize')} onPress={minimize} />
          </Row>
          <Column flex={1} pb={systemBar}>
            <WebView isPrivate isHidden={!isOpen} title={title} url={url} testID="chat-conversation" />
          </Column>
        </KeyboardInset>
      </SwipeableSheet>
      {isOpen ? null : (
        <Column
          role="complementary"
          position="absolute"
          left={16}
          bottom={hasPinSheet ? aboveSheet : 96 + systemBar}
          style={{ pointerEvents: 'auto' }}
        >
          <Button
            ref={restoreButton}
            testID="chat-restore-btn"
            variant="secondary"
            backgroundColor="$cardBackground"
            icon={<ChatIcon size={20} />}
            buttonText={title}
            onPress={() => setIsOpen(true)}
          />
        </Column>
      )}
    </Layer>
  );
}
