import { Text, View } from 'react-native';

import { formatMonthDayYearShortDate, getTimeFromDate, isToday } from '@core/utils/dates';
import { combineStrings } from '@core/utils/text';
import { Html } from '@ui/html/Html';
import { PaperClipIcon } from '@ui/icons/PaperClipIcon';
import { type BoxProps, Column } from '@ui/primitives/Box';
import { Pressable, type PressableProps } from '@ui/primitives/Pressable';
import { Separator } from '@ui/primitives/Separator';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';
import { themedStyles } from '@ui/theme/themedStyles';
import { useLineLimit } from '@ui/theme/useLineLimit';

import { previewOf } from '../bodies';
import { getMessageThreadsAttachments, isSent } from '../selectors';
import type { MessageUi } from '../types';
import type { RowTexts } from '../useRowTexts';

import { ReceivedAttachments } from './ReceivedAttachments';

interface MessageSummaryProps extends Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'> {
  message: MessageUi;
  texts: RowTexts;
  expanded?: boolean;
  isCollapsible?: boolean;
  isInThread?: boolean;
  onPress?: () => void;
  testID?: string;
}

const useStyles = themedStyles({
  row: { bg: '$cardBackground', borderBottomWidth: 1, borderColor: '$cardBorderColor' },
  summary: { px: 20, py: 12, rowGap: 2, outlineOffset: -2 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  dot: { position: 'absolute', left: -14, width: 8, height: 8, borderRadius: 4, bg: '$buttonColor' },
  headline: { flex: 1, size: '$4', color: '$color' },
  boldHeadline: { flex: 1, size: '$4', color: '$color', fontWeight: '700' },
  subject: { flex: 1, size: '$3', color: '$color' },
  boldSubject: { flex: 1, size: '$3', color: '$color', fontWeight: '700' },
  small: { size: '$2', color: '$textGrayColor' },
  date: { size: '$2', color: '$textGrayColor', maxWidth: '45%', textAlign: 'right' },
});

function linesOf({ message, texts, expanded, isInThread }: MessageSummaryProps) {
  const plan = texts.headlineOf(message.eventType);
  const to = (recipient: string) => `${texts.to} ${recipient}`;
  const { createdAt } = message;
  const day = !expanded && isToday(createdAt) ? texts.today : formatMonthDayYearShortDate(createdAt);
  const date = combineStrings([day, expanded && getTimeFromDate(createdAt)], ', ');
  if (!isInThread) return { date, headline: isSent(message) ? to(plan) : plan, second: message.subject };

  const [sender, recipient] = isSent(message) ? [texts.me, plan] : [plan, texts.me];
  return { date, headline: sender, second: expanded ? to(recipient) : '' };
}

function Body({ message, texts }: Pick<MessageSummaryProps, 'message' | 'texts'>) {
  const files = getMessageThreadsAttachments([message]);
  const color = useIsDarkMode() ? '$white' : '$textGrayColor';
  return (
    <Column px={20} pb={16} gap={12}>
      <Separator borderColor="$messageCenterExpandedSeparator" />
      <Html source={message.body ?? texts.damagedBody} size="$2" color={color} letterSpacing={0.1} />
      {files.length > 0 ? <ReceivedAttachments files={files} subject={message.subject} /> : null}
    </Column>
  );
}

type FrameProps = Omit<PressableProps, 'children' | 'ref' | 'style'> & Pick<BoxProps, 'children' | 'style'>;

const Frame = ({ onPress, ...props }: FrameProps) =>
  onPress ? <Pressable {...props} onPress={onPress} /> : <Column accessible role="group" {...props} />;

/** A message in the list or in a thread: a preview, or the whole message when it is expanded. */
export function MessageSummary(props: MessageSummaryProps) {
  const { message, texts, expanded = false, isCollapsible, isInThread, ...pressable } = props;
  const styles = useStyles();
  const { headline, date, second } = linesOf(props);
  const { isUnread, hasAttachment } = message;
  const preview = expanded ? '' : (previewOf(message) ?? texts.damagedBody);
  const [oneLine, twoLines] = [useLineLimit(1), useLineLimit(2)];
  const clip = hasAttachment ? <PaperClipIcon size={16} color="$color" /> : null;
  const label = [
    isUnread && texts.unread,
    headline,
    date,
    second,
    hasAttachment && texts.attachments,
    preview,
  ];

  return (
    <View style={styles.row}>
      <Frame
        {...pressable}
        aria-label={combineStrings(label, ', ')}
        aria-expanded={isCollapsible ? expanded : undefined}
        style={styles.summary}
        minHeight={isInThread ? 76 : undefined}
      >
        <View style={styles.line}>
          {isUnread ? <View style={styles.dot} testID="unread-dot" /> : null}
          <Text
            testID="headlineMessage"
            numberOfLines={expanded ? undefined : oneLine}
            style={isUnread || expanded ? styles.boldHeadline : styles.headline}
          >
            {headline}
          </Text>
          {second ? null : clip}
          <Text style={styles.date}>{date}</Text>
        </View>
        {second ? (
          <View style={styles.line}>
            <Text
              numberOfLines={expanded ? undefined : oneLine}
              style={isUnread && !isInThread ? styles.boldSubject : styles.subject}
            >
              {second}
            </Text>
            {clip}
          </View>
        ) : null}
        {preview ? (
          <Text numberOfLines={twoLines} style={styles.small}>
            {preview}
          </Text>
        ) : null}
      </Frame>
      {expanded ? <Body message={message} texts={texts} /> : null}
    </View>
  );
}
