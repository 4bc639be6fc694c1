import { useState } from 'react';

import { Paragraph } from '@ui/primitives/Paragraph';

import { Card } from '../components/Card';
import { LeftAlignCarouselImpl } from '../components/LeftAlignCarousel';

import { GalleryPage, Sample } from './GalleryPage';

const cards = [
  'One line',
  'Two lines that make this card a little taller than its neighbours are',
  'Third',
  'Last',
];

export const MovingContainersGallery = () => {
  const [index, setIndex] = useState(0);
  return (
    <GalleryPage>
      <Sample name={`LeftAlignCarouselImpl, on item ${index}`}>
        <LeftAlignCarouselImpl
          data={cards}
          onSnapToItem={setIndex}
          style={{ marginHorizontal: -16 }}
          renderItem={({ item }) => (
            <Card containerStackProps={{ marginHorizontal: 0 }} onPress={() => undefined}>
              <Paragraph>{item}</Paragraph>
            </Card>
          )}
        />
      </Sample>
    </GalleryPage>
  );
};
