import { memo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';

import { LeftAlignCarouselImpl, type CarouselHandle } from '@ui/components/LeftAlignCarousel';
import { Pressable } from '@ui/primitives/Pressable';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { idCardStyle, marginRatio, slotRatio, useDeviceOrientation } from '../cardSize';
import { otherFaceIndex } from '../selectors';
import type { IdCardTab, UIIdCard } from '../types';

import { IdCardTabs } from './IdCardTabs';
import { TempIdCard } from './TempIdCard';

const styles = StyleSheet.create({ image: { width: '100%', height: '100%', borderRadius: 10 } });

/** Memoized, so that a swipe doesn't pass the Base64 images to the image views again. */
const Face = memo(function Face({ card, width }: { card: UIIdCard; width: number }) {
  const { t } = useTranslation();
  const { side, type, image, details, renderFrontInfo, renderBackInfo } = card;
  if (card.shouldRenderTempCard) {
    return (
      <TempIdCard side={side} frontCardInfo={renderFrontInfo} backCardInfo={renderBackInfo} width={width} />
    );
  }
  const title = t(`screens.idCards.images.${side}`, { type: t(`screens.idCards.idCardTypes.${type}`) });
  // The label includes the face's details. A screen reader scrolls the carousel while it reads the faces, so the list
  // below then shows the details of the last one.
  const texts = details
    .filter(({ value }) => value)
    .map(({ label, translated, value }) => `${translated ? t(`global.${label}`) : label} ${value}`);
  return (
    <Image
      accessible
      aria-label={[title, ...texts].join(', ')}
      testID={`id-card-image-${type}-${side}`}
      source={{ uri: `data:image;base64,${image}` }}
      resizeMode="contain"
      style={styles.image}
    />
  );
});

interface IdCardCarouselProps {
  cards: readonly UIIdCard[];
  tabs: readonly IdCardTab[];
  selectedIndex: number;
  onSelect: (index: number) => void;
}

/** All card faces, with a tab per card if there are several. */
export function IdCardCarousel({ cards, tabs, selectedIndex, onSelect }: IdCardCarouselProps) {
  const carousel = useRef<CarouselHandle>(null);
  const window = useAppDimensions();
  const size = idCardStyle(useDeviceOrientation(), window);
  const margin = window.width * slotRatio * marginRatio;

  const show = (index: number) => {
    onSelect(index);
    carousel.current?.scrollTo({ index, animated: true });
  };

  // A mouse can't swipe, so a press brings a face into view or turns the card over.
  const renderItem = ({ item, index }: { item: UIIdCard; index: number }) => (
    <Pressable
      {...size}
      role="none"
      accessible={false}
      tabIndex={-1}
      pressedOpacity={1}
      bg="$white"
      boxShadow="0 1px 5px rgba(0, 0, 0, 0.25)"
      onPress={() => show(index === selectedIndex ? otherFaceIndex(index) : index)}
    >
      <Face card={item} width={size.width} />
    </Pressable>
  );

  return (
    <>
      {tabs.length > 1 && (
        <IdCardTabs tabs={tabs} activeTab={Math.floor(selectedIndex / 2)} onSelect={(tab) => show(tab * 2)} />
      )}
      <LeftAlignCarouselImpl
        ref={carousel}
        data={cards}
        renderItem={renderItem}
        widthRatio={slotRatio}
        hidePagination
        itemContainerProps={{ ml: margin, mr: margin, my: margin }}
        containerStackProps={{ flex: undefined, py: 12 }}
        onSnapToItem={onSelect}
      />
    </>
  );
}
