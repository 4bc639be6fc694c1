import { Column } from '@ui/primitives/Box';
import { Spinner } from '@ui/primitives/Spinner';
import { APP_Z_INDEX } from '@ui/theme/zIndex';

const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

/** Dims the map while the next page of results loads. */
export const LocationMapActivityOverlay = ({ spinnerTop }: { spinnerTop: `${number}%` }) => (
  <Column
    testID="location-map-activity-overlay"
    {...cover}
    zIndex={APP_Z_INDEX.MAP_OVERLAY}
    bg="$black"
    opacity={0.7}
  >
    <Column mt={spinnerTop}>
      <Spinner testID="location-map-activity-overlay-spinner" size="large" color="$white" />
    </Column>
  </Column>
);
