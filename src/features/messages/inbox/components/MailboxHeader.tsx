import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInputInstance } from 'react-native';

import { Button } from '@ui/components/Button';
import { HiddenTitle } from '@ui/components/HiddenTitle';
import { SegmentedControl } from '@ui/components/SegmentedControl';
import { Column, Row } from '@ui/primitives/Box';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import { MESSAGE_TYPE, type MessageType } from '../types';
import type { MessageSearch } from '../useMessageSearch';

import { Search } from './Search';
import { searchModeEvents } from './searchModeEvents';

interface MailboxHeaderProps {
  search: MessageSearch;
  /** Absent for a member who only has an inbox. */
  type?: MessageType;
  onTypeChange: (type: MessageType) => void;
}

export function MailboxHeader({ search, type, onTypeChange }: MailboxHeaderProps) {
  const { t } = useTranslation();
  const { isTextLarge } = useActiveTheme();
  const field = useRef<TextInputInstance>(null);
  const clear = () => {
    search.clear();
    // In a browser, the button has taken the focus.
    if (search.isActive) field.current?.focus();
  };
  return (
    <Column
      testID="message-center-container"
      px={20}
      pt={search.isActive ? 12 : 2}
      pb={12}
      gap={12}
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      {/* Search mode hides the title bar, but screen readers still need the title. */}
      {search.isActive ? <HiddenTitle>{t('screens.messageCenter.title')}</HiddenTitle> : null}
      <Row alignItems="center" justifyContent="flex-end" gap={4} flexWrap={isTextLarge ? 'wrap' : 'nowrap'}>
        {/* Moves "Cancel" below the field in large text. */}
        <Column flex={1} flexBasis={isTextLarge ? '100%' : 0}>
          <Search
            ref={field}
            value={search.text}
            filter={search.filter}
            onChangeText={search.setText}
            onClearPress={clear}
            {...searchModeEvents(search)}
            onSubmitEditing={search.end}
          />
        </Column>
        {search.isActive ? (
          <Button
            variant="tertiary"
            mr={-8}
            buttonText={t('screens.messageCenter.cancel')}
            onPress={search.cancel}
          />
        ) : null}
      </Row>
      {type ? (
        <SegmentedControl
          testID="message-type-segmented-control"
          items={[
            { label: t('screens.messageCenter.messageType.inbox'), value: MESSAGE_TYPE.inbox },
            { label: t('screens.messageCenter.messageType.sent'), value: MESSAGE_TYPE.sent },
          ]}
          value={type}
          onValueChange={(value) => onTypeChange(value as MessageType)}
        />
      ) : null}
    </Column>
  );
}
