import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View, type ViewStyle } from 'react-native';

import { Skeleton } from '@ui/components/Skeleton';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import type { ThemedStyle } from '@ui/theme/styleReferences';
import { themedStyles } from '@ui/theme/themedStyles';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { StatusTrackerState } from '../types';

interface StatusTrackerProps {
  state: StatusTrackerState;
  testID?: string;
}

const label: ThemedStyle = { lineHeight: 24, fontWeight: '700', color: '$color' };

const useStyles = themedStyles({
  line: { flexDirection: 'row', alignItems: 'center' },
  circle: { width: 17, height: 17, borderRadius: 9 },
  reachedCircle: { bg: '$trackerCircleComplete' },
  openCircle: {
    borderWidth: 1,
    bg: '$trackerCircleIncompleteFill',
    borderColor: '$trackerCircleIncompleteOutline',
  },
  reachedBar: { flexGrow: 1, height: 3, bg: '$trackerBarComplete' },
  openBar: { flexGrow: 1, height: 1, bg: '$trackerBarIncomplete' },
  small: { ...label, fontSize: '$2' },
  medium: { ...label, fontSize: '$3' },
  large: { ...label, fontSize: '$4' },
  start: { flex: 1 },
  middle: { textAlign: 'center' },
  end: { flex: 1, textAlign: 'right' },
  step: { flexDirection: 'row', columnGap: 12 },
  marks: { alignItems: 'center' },
  reachedStem: { flexGrow: 1, width: 3, bg: '$trackerBarComplete' },
  openStem: { flexGrow: 1, width: 1, bg: '$trackerBarIncomplete' },
  noStem: { flexGrow: 1 },
});

/** The three labels share one line, also in a carousel card on a narrow phone. */
const labelSize = (width: number) => (width >= 390 ? 'large' : width >= 360 ? 'medium' : 'small');

/** Memoized: recycled list rows re-render for each claim, but this part rarely changes. */
const Steps = memo(function Steps({ isDecided }: { isDecided: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isTextLarge } = useActiveTheme();
  const size = labelSize(useAppDimensions().width);
  const received = t('components.claimCard.trackerReceived');
  const processing = t('components.claimCard.trackerProcessing');
  const decision = t('components.claimCard.trackerDecision');
  const reachedCircle = [styles.circle, styles.reachedCircle];
  const lastCircle = isDecided ? reachedCircle : [styles.circle, styles.openCircle];

  /** A stem is half of the line to the neighboring step. */
  const step = (text: string, circle: ViewStyle[], above: ViewStyle, below: ViewStyle) => (
    <View style={styles.step}>
      <View style={styles.marks}>
        <View style={above} />
        <View style={circle} />
        <View style={below} />
      </View>
      <Text style={styles.large}>{text}</Text>
    </View>
  );
  const lastStem = isDecided ? styles.reachedStem : styles.openStem;

  return (
    // Screen readers announce only the current step, not all three labels.
    <View role="img" aria-label={isDecided ? decision : processing}>
      {isTextLarge ? (
        <>
          {step(received, reachedCircle, styles.noStem, styles.reachedStem)}
          {step(processing, reachedCircle, styles.reachedStem, lastStem)}
          {step(decision, lastCircle, lastStem, styles.noStem)}
        </>
      ) : (
        <>
          <View style={styles.line}>
            <View style={reachedCircle} />
            <View style={styles.reachedBar} />
            <View style={reachedCircle} />
            <View style={isDecided ? styles.reachedBar : styles.openBar} />
            <View style={lastCircle} />
          </View>
          <View style={styles.line}>
            <Text style={[styles[size], styles.start]}>{received}</Text>
            <Text style={[styles[size], styles.middle]}>{processing}</Text>
            <Text style={[styles[size], styles.end]}>{decision}</Text>
          </View>
        </>
      )}
    </View>
  );
});

/** Progress of a claim or prior authorization. "Received" already counts as processing. */
export const StatusTracker = ({ state, testID = 'claim-status-tracker' }: StatusTrackerProps) => (
  <Skeleton>
    <View testID={testID}>
      <Steps isDecided={state === StatusTrackerState.Decision} />
    </View>
  </Skeleton>
);
