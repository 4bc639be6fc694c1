import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { Gradient, Rect, Svg } from '@ui/primitives/svg';

const gradient = { id: 'health-history-banner', left: '#0F6DBE', right: '#005587' } as const;

/** The start of the summary; a press opens the rest. */
export function Banner({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const [{ width, height }, setSize] = useState({ width: 1, height: 1 });
  return (
    <Pressable testID="my-health-history-banner-container" onPress={onPress} bg={gradient.left} p={20}>
      <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        <Svg
          width="100%"
          height="100%"
          viewBox={`0 0 ${width} ${height}`}
          testID="my-health-history-banner-background-image"
        >
          <Gradient {...gradient} />
          <Rect width={width} height={height} fill={`url(#${gradient.id})`} />
        </Svg>
      </View>
      <Paragraph color="$white" testID="my-health-history-banner-text">
        {t('screens.healthHistory.bannerText')}
      </Paragraph>
    </Pressable>
  );
}
