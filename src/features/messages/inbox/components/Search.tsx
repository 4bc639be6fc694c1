import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInputInstance, TextInputProps } from 'react-native';

import { IconButton } from '@ui/components/IconButton';
import { InputFrame } from '@ui/components/field/InputFrame';
import { CloseCircleIcon } from '@ui/icons/CloseCircleIcon';
import { MailSolidIcon } from '@ui/icons/MailSolidIcon';
import { PaperClipIcon } from '@ui/icons/PaperClipIcon';
import { SearchIcon } from '@ui/icons/SearchIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

export type QuickFilter = 'unread' | 'attachments';

interface SearchProps extends TextInputProps {
  filter?: QuickFilter;
  onClearPress: () => void;
  ref?: Ref<TextInputInstance>;
}

/** The search box, with the quick filter as a chip before the text. */
export function Search({ filter, onClearPress, ...input }: SearchProps) {
  const { t } = useTranslation();
  const label = t('screens.messageCenter.searchPlaceholder');
  const chip = filter && (
    <Column
      px={6}
      borderWidth={1}
      borderRadius={6}
      borderColor="$messageCenterFilterBorder"
      bg="$messageCenterFilterBackground"
    >
      <Paragraph size="$2" testID="message-filter-chip">
        {filter === 'unread' ? t('screens.messageCenter.unread') : t('screens.messageCenter.attachmentsChip')}
      </Paragraph>
    </Column>
  );
  const clear = (
    <IconButton
      variant="tertiary"
      width={44}
      height={44}
      mr={-8}
      my={-1}
      aria-label={t('screens.messageCenter.clearSearch')}
      icon={<CloseCircleIcon size={22} color="$textGrayColor" />}
      onPress={onClearPress}
    />
  );
  return (
    <InputFrame
      {...input}
      role="searchbox"
      aria-label={label}
      placeholder={filter ? '' : label}
      placeholderColor="$textGrayColor"
      enterKeyHint="search"
      autoCapitalize="none"
      autoCorrect={false}
      borderColor="$searchBorderColor"
      focusedBorderColor="$buttonColor"
      leftIcon={
        <Row alignItems="center" gap={4}>
          <SearchIcon color="$searchTextIconColor" />
          {chip}
        </Row>
      }
      rightIcon={input.value || filter ? clear : undefined}
    />
  );
}

export function SuggestedSearches({ onChoose }: { onChoose: (filter: QuickFilter) => void }) {
  const { t } = useTranslation();
  const row = (filter: QuickFilter, name: string, icon: ReactNode) => (
    <Pressable
      flexDirection="row"
      alignItems="center"
      gap={12}
      px={20}
      minHeight={52}
      bg="$cardBackground"
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
      onPress={() => onChoose(filter)}
    >
      {icon}
      <Paragraph>{name}</Paragraph>
    </Pressable>
  );
  return (
    <>
      <Heading fontSize={14} px={20} pt={20} pb={8}>
        {t('screens.messageCenter.suggestedSearches')}
      </Heading>
      {row('unread', t('screens.messageCenter.unread'), <MailSolidIcon color="$color" />)}
      {row('attachments', t('screens.messageCenter.attachments'), <PaperClipIcon size={18} color="$color" />)}
    </>
  );
}
