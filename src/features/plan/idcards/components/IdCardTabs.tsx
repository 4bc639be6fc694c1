import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';

import { choiceKeys } from '@ui/components/choiceKeys';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import type { IdCardTab } from '../types';

interface TabProps {
  title: string;
  active: boolean;
  onTabPress: () => void;
}

export const Tab = ({ title, active, onTabPress }: TabProps) => (
  <Pressable
    role="tab"
    aria-selected={active}
    testID="tab-button"
    // Large text drops the equal widths, and wraps to a second row rather than break words.
    {...(useActiveTheme().isTextLarge ? { flexGrow: 1, px: 8 } : { flex: 1 })}
    minHeight={50}
    justifyContent="center"
    borderBottomWidth={2}
    borderBottomColor={active ? '$tabActive' : '$cardBorderColor'}
    onPress={onTabPress}
    // One tab stop; the arrow keys move between tabs.
    tabIndex={Platform.OS === 'web' && !active ? -1 : 0}
    {...choiceKeys(onTabPress)}
  >
    <Paragraph
      textAlign="center"
      fontWeight={active ? '700' : '400'}
      color={active ? '$tabActive' : '$buttonColor'}
    >
      {title}
    </Paragraph>
  </Pressable>
);

interface IdCardTabsProps {
  tabs: readonly IdCardTab[];
  activeTab: number;
  onSelect: (index: number) => void;
}

export function IdCardTabs({ tabs, activeTab, onSelect }: IdCardTabsProps) {
  const { t } = useTranslation();
  return (
    <Row role="tablist" flexWrap={useActiveTheme().isTextLarge ? 'wrap' : 'nowrap'} bg="$cardBackground">
      {tabs.map(({ type }, index) => (
        <Tab
          key={index}
          title={t(`screens.idCards.idCardTypes.${type}`)}
          active={index === activeTab}
          onTabPress={() => onSelect(index)}
        />
      ))}
    </Row>
  );
}
