import { useContactActions } from '@features/map/public';
import { DirectionIcon } from '@ui/icons/DirectionIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface DirectionsProps {
  address: string;
  displayLeadingIcon?: boolean;
  analyticsDirectionVar?: string;
  size?: number;
}

/** An address that opens directions in the maps app. */
export function Directions({
  address,
  displayLeadingIcon,
  analyticsDirectionVar,
  size = 16,
}: DirectionsProps) {
  const { showDirections, errorDialog } = useContactActions({
    analyticsVariant: analyticsDirectionVar,
    dialogTestID: 'provider-detail-content-error-dialog',
  });
  if (!address) return null;
  return (
    <>
      <Pressable role="link" flexDirection="row" gap={8} onPress={() => showDirections(address)}>
        {displayLeadingIcon ? (
          <Column height={24} justifyContent="center">
            <DirectionIcon width={size} height={size} />
          </Column>
        ) : null}
        <Paragraph flexShrink={1} fontSize={size} lineHeight={24} fontWeight="700" color="$buttonColor">
          {address}
        </Paragraph>
      </Pressable>
      {errorDialog}
    </>
  );
}
