import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';

import { Skeleton } from '@ui/components/Skeleton';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import { themedStyles } from '@ui/theme/themedStyles';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { StatusTrackerState } from '../types';

interface StatusTrackerProps {
  state: StatusTrackerState;
  testID?: string;
}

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
  labels: { flexDirection: 'row' },
  label: { lineHeight: 24, fontWeight: '700', color: '$color' },
  start: { flex: 1 },
  middle: { textAlign: 'center' },
  end: { flex: 1, textAlign: 'right' },
});

/** The three labels share one line, also in a carousel card on a narrow phone. */
const labelSize = (width: number) => (width >= 390 ? 16 : width >= 360 ? 14 : 12);

/** Memoized: recycled list rows re-render for each claim, but this part rarely changes. */
const Steps = memo(function Steps({ isDecided }: { isDecided: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isTextLarge } = useActiveTheme();
  const fontSize = labelSize(useAppDimensions().width);
  const label = (place: 'start' | 'middle' | 'end') => [
    styles.label,
    { fontSize },
    !isTextLarge && styles[place],
  ];
  const reachedCircle = [styles.circle, styles.reachedCircle];
  const reachedStep = isDecided ? 'trackerDecision' : 'trackerProcessing';
  return (
    // Screen readers announce only the current step, not all three labels.
    <View role="img" aria-label={t(`components.claimCard.${reachedStep}`)}>
      <View style={styles.line}>
        <View style={reachedCircle} />
        <View style={styles.reachedBar} />
        <View style={reachedCircle} />
        <View style={isDecided ? styles.reachedBar : styles.openBar} />
        <View style={isDecided ? reachedCircle : [styles.circle, styles.openCircle]} />
      </View>
      {/* With large text the labels stack vertically. */}
      <View style={!isTextLarge && styles.labels}>
        <Text style={label('start')}>{t('components.claimCard.trackerReceived')}</Text>
        <Text style={label('middle')}>{t('components.claimCard.trackerProcessing')}</Text>
        <Text style={label('end')}>{t('components.claimCard.trackerDecision')}</Text>
      </View>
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
