import { useState } from 'react';

import { Card } from '@ui/components/Card';
import { LeftAlignCarouselImpl } from '@ui/components/LeftAlignCarousel';
import { Paragraph } from '@ui/primitives/Paragraph';

import { GalleryPage, Sample } from './GalleryPage';

const cards = [
  'One line',
  'Two lines that make this card a little taller than its neighbors are',
  'Third',
  'Last',
];

export const CarouselGallery = () => {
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
