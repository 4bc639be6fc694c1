import { useState } from 'react';

import { Button } from '@ui/components/Button';
import { SwipeableSheet } from '@ui/components/SwipeableSheet';
import { SwipeableSheetScrollView } from '@ui/components/SwipeableSheetScrollView';
import { defaultSnapPoints } from '@ui/components/snapPoints';
import { Paragraph } from '@ui/primitives/Paragraph';

import { GalleryPage, Sample } from './GalleryPage';

const lines = Array.from({ length: 40 }, (_, line) => `Pharmacy ${line + 1}`);

const list = (
  <SwipeableSheetScrollView px={16}>
    {lines.map((line) => (
      <Paragraph key={line} my={8}>
        {line}
      </Paragraph>
    ))}
  </SwipeableSheetScrollView>
);

type SheetName = 'notes' | 'information' | 'map';

export const SheetGallery = () => {
  const [openSheet, setOpenSheet] = useState<SheetName>();
  const [position, setPosition] = useState(1);
  const sheet = (name: SheetName) => ({
    open: openSheet === name,
    onOpenChange: () => setOpenSheet(undefined),
    'aria-label': name,
    testID: `${name}-sheet`,
  });
  return (
    <GalleryPage>
      <Sample name={`SwipeableSheet, map at ${position}`}>
        {(['notes', 'information', 'map'] as const).map((name) => (
          <Button key={name} buttonText={`Open ${name}`} onPress={() => setOpenSheet(name)} />
        ))}
        <SwipeableSheet {...sheet('notes')} snapPoints={[94, 75, 50]}>
          {list}
        </SwipeableSheet>
        <SwipeableSheet {...sheet('information')} snapPoints={[65]} dismissOnSnapToBottom>
          <Paragraph m={16}>What a generic drug is</Paragraph>
        </SwipeableSheet>
        <SwipeableSheet
          {...sheet('map')}
          snapPoints={defaultSnapPoints}
          snapPointsMode="mixed"
          hideOverlay
          hideHandle={position === 0}
          position={position}
          onPositionChange={setPosition}
        >
          {position === 2 ? <Paragraph textAlign="center">List View</Paragraph> : list}
        </SwipeableSheet>
      </Sample>
    </GalleryPage>
  );
};
