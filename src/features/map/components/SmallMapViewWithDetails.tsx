import { useTranslation } from 'react-i18next';

import type { Coordinates } from '@core/utils/location';
import { StillMap } from '@platform/map';
import { DetailIconRow } from '@ui/components/DetailIconRow';
import { MapMarkerIcon } from '@ui/icons/MapMarkerIcon';
import { PhoneOutlineIcon } from '@ui/icons/PhoneOutlineIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

interface SmallMapViewWithDetailsProps {
  coordinates?: Coordinates | null;
  identifier?: string;
  textAddress?: string;
  phone?: string;
  showMap?: boolean;
  showAddress?: boolean;
  showPhone?: boolean;
  onMapPress?: () => void;
  onAddressPress?: () => void;
  onPhonePress?: () => void;
  /** The map's horizontal margin. */
  mx?: number;
  testID?: string;
}

const closeUp = { latitudeDelta: 0.006, longitudeDelta: 0.006 };

/** Without a handler of its own, a long press would end as a press. */
const ignoreLongPress = () => undefined;

const TextLink = ({ text, onPress }: { text?: string; onPress?: () => void }) => (
  <Pressable
    role="link"
    alignSelf="flex-start"
    maxWidth="100%"
    py={2}
    hitSlop={8}
    onPress={onPress}
    onLongPress={ignoreLongPress}
  >
    <Paragraph color="$buttonColor" fontSize={15} lineHeight={20} textDecorationLine="underline">
      {text}
    </Paragraph>
  </Pressable>
);

/** One place: a still map with a pin, its address and its phone number. */
export function SmallMapViewWithDetails({
  coordinates,
  identifier,
  showMap,
  showAddress,
  showPhone,
  mx = 16,
  testID,
  ...props
}: SmallMapViewWithDetailsProps) {
  const { t } = useTranslation();
  const isDark = useIsDarkMode();
  return (
    <>
      {showMap && coordinates ? (
        <Pressable
          testID={`${testID}-content-map-container`}
          aria-label={t('components.locationMap.button.showOnMap')}
          mx={mx}
          p={4}
          borderWidth={1}
          borderRadius={4}
          borderColor="$buttonColor"
          onPress={props.onMapPress}
        >
          <Column height={90} borderRadius={3} overflow="hidden" pointerEvents="none">
            <StillMap
              region={{ ...coordinates, ...closeUp }}
              identifier={identifier}
              isDark={isDark}
              markerTestID={`${testID}-map-marker-${identifier}`}
            />
          </Column>
        </Pressable>
      ) : null}
      {showAddress || showPhone ? (
        <Column my={16} gap={16}>
          {showAddress ? (
            <DetailIconRow icon={<MapMarkerIcon />}>
              <TextLink text={props.textAddress} onPress={props.onAddressPress} />
            </DetailIconRow>
          ) : null}
          {showPhone ? (
            <DetailIconRow icon={<PhoneOutlineIcon />}>
              <TextLink text={props.phone} onPress={props.onPhonePress} />
            </DetailIconRow>
          ) : null}
        </Column>
      ) : null}
    </>
  );
}
