import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { WebView } from '@platform/webView';
import { Button } from '@ui/components/Button';
import { ChatIcon } from '@ui/icons/ChatIcon';
import { Layer } from '@ui/overlay/Layer';
import { Overlay } from '@ui/overlay/Overlay';
import { Column, Row } from '@ui/primitives/Box';
import { KeyboardInset } from '@ui/primitives/KeyboardInset';
import { Heading } from '@ui/primitives/Paragraph';

/** The sandbox's conversation page. The member can minimize it and go on using the app. */
export function ChatWindow({ url }: { url: string }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(true);
  const systemBar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const title = t('screens.liveChat.liveChat');
  const minimize = () => setIsOpen(false);
  return (
    <>
      <Overlay isVisible={isOpen} aria-label={title} testID="chat-window" onClose={minimize}>
        <KeyboardInset>
          <Column height="85%" borderRadius={14} overflow="hidden" bg="$cardBackground">
            <Row alignItems="center" justifyContent="space-between" pl={16} pr={8} py={4}>
              <Heading size="$3">{title}</Heading>
              <Button variant="tertiary" buttonText={t('screens.liveChat.minimize')} onPress={minimize} />
            </Row>
            <WebView isPrivate title={title} url={url} testID="chat-conversation" />
          </Column>
        </KeyboardInset>
      </Overlay>
      {isOpen ? null : (
        <Layer>
          <Column
            role="complementary"
            position="absolute"
            left={16}
            bottom={96 + systemBar}
            style={{ pointerEvents: 'auto' }}
          >
            <Button
              testID="chat-restore-btn"
              variant="secondary"
              backgroundColor="$cardBackground"
              icon={<ChatIcon size={20} />}
              buttonText={title}
              onPress={() => setIsOpen(true)}
            />
          </Column>
        </Layer>
      )}
    </>
  );
}
