import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Badge } from '@ui/components/Badge';
import { Button } from '@ui/components/Button';
import { Card } from '@ui/components/Card';
import { CardDetailItem } from '@ui/components/CardDetailItem';
import { ListItem } from '@ui/components/ListItem';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { GalleryPage, Sample } from './GalleryPage';

const nothing = () => undefined;

/** Ten UI kit elements. */
const KitSection = ({ number }: { number: number }) => (
  <>
    <Card>
      <Row gap="$2" alignItems="center" justifyContent="space-between">
        <Paragraph fontWeight="700">Claim {number}</Paragraph>
        <Badge variant="success" label="Paid" />
      </Row>
      <CardDetailItem label="Provider:" value="Lakeside" />
      <CardDetailItem label="You may owe:" value={number} />
      <Separator />
      <Paragraph size="$3" color="$textGrayColor">
        Visit
      </Paragraph>
    </Card>
    <Button buttonText="Open" onPress={nothing} />
    <ListItem title="Documents" onPress={nothing} />
  </>
);

const font = { fontFamily: 'OpenSans, system-ui, sans-serif', color: '#464645' };

const styles = StyleSheet.create({
  card: {
    backgroundColor: '#fff',
    borderColor: '#dedede',
    borderRadius: 8,
    borderWidth: 1,
    marginHorizontal: 20,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  row: { flexDirection: 'row', gap: 8, alignItems: 'center', justifyContent: 'space-between' },
  title: { ...font, fontSize: 16, lineHeight: 24, fontWeight: '700' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#008000',
    borderRadius: 4,
    overflow: 'hidden',
    paddingHorizontal: 14,
    paddingVertical: 2,
  },
  badgeText: { ...font, fontSize: 12, lineHeight: 20, fontWeight: '700', color: '#fff', flexShrink: 1 },
  detail: { flexDirection: 'row', marginBottom: 4 },
  detailText: { ...font, fontSize: 14, lineHeight: 20, flexShrink: 1 },
  value: { ...font, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  line: { alignSelf: 'stretch', borderBottomWidth: 1, borderColor: '#dedede' },
  note: { ...font, fontSize: 14, lineHeight: 20, color: '#747678' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 20,
    borderRadius: 28,
    borderWidth: 2,
    borderColor: '#0f6dbe',
    backgroundColor: '#0f6dbe',
  },
  pressedButton: { borderColor: '#003d61', backgroundColor: '#003d61' },
  buttonText: { ...font, fontSize: 16, lineHeight: 24, color: '#fff', textAlign: 'center', flexShrink: 1 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingLeft: 20,
    paddingRight: 8,
    marginBottom: 1,
    backgroundColor: '#fff',
    borderColor: '#dedede',
    borderBottomWidth: 1,
  },
  itemText: {
    ...font,
    fontSize: 16,
    lineHeight: 24,
    width: '85%',
    paddingLeft: 10,
    paddingTop: 8,
    paddingBottom: 12,
  },
  pressedItem: { opacity: 0.6 },
});

/** The same UI built from plain React Native components, for one theme. */
const PlainSection = ({ number }: { number: number }) => (
  <>
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.title}>Claim {number}</Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>Paid</Text>
        </View>
      </View>
      <View style={styles.detail}>
        <Text style={styles.detailText}>
          Provider: <Text style={styles.value}>Lakeside</Text>
        </Text>
      </View>
      <View style={styles.detail}>
        <Text style={styles.detailText}>
          You may owe: <Text style={styles.value}>{number}</Text>
        </Text>
      </View>
      <View style={styles.line} />
      <Text style={styles.note}>Visit</Text>
    </View>
    <Pressable
      role="button"
      onPress={nothing}
      style={({ pressed }) => [styles.button, pressed && styles.pressedButton]}
    >
      <Text style={styles.buttonText}>Open</Text>
    </Pressable>
    <Pressable
      role="button"
      onPress={nothing}
      style={({ pressed }) => [styles.item, pressed && styles.pressedItem]}
    >
      <Text style={styles.itemText}>Documents</Text>
      <ChevronIcon size={20} color="#464645" />
    </Pressable>
  </>
);

const parts = Array.from({ length: 30 }, (_, index) => index + 1);
const totalRenders = 10;

/** Remounts a 300-element screen on successive frames, so fixed overhead barely affects the measurement. */
const RepeatedRender = ({ Part }: { Part: ComponentType<{ number: number }> }) => {
  const [renderCount, setRenderCount] = useState(1);
  useEffect(() => {
    if (renderCount === totalRenders) return undefined;
    const frame = requestAnimationFrame(() => setRenderCount(renderCount + 1));
    return () => cancelAnimationFrame(frame);
  }, [renderCount]);
  return (
    <Column key={renderCount} testID={renderCount === totalRenders ? 'render-complete' : undefined}>
      {parts.map((number) => (
        <Part key={number} number={number} />
      ))}
    </Column>
  );
};

const screens = { kit: KitSection, plain: PlainSection };

/** Compares the UI kit's render cost with the same screen built from plain React Native components. */
export const RenderCostGallery = () => {
  const [shown, setShown] = useState<keyof typeof screens>();
  return (
    <GalleryPage>
      <Sample name="300 elements">
        <Row gap="$2">
          <Button buttonText="kit" onPress={() => setShown('kit')} />
          <Button buttonText="plain" onPress={() => setShown('plain')} />
          <Button buttonText="nothing" onPress={() => setShown(undefined)} />
        </Row>
        {shown && <RepeatedRender key={shown} Part={screens[shown]} />}
      </Sample>
    </GalleryPage>
  );
};
