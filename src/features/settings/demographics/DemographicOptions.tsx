import { Column } from '@ui/primitives/Box';

import SettingsCard from '../components/SettingsCard';

interface DemographicOption {
  headline: string;
  demographicText: string;
  isEmpty: boolean;
  defaultDemographicText: string;
  navigateToNextScreen: () => void;
}

export const DemographicOptions = ({ items }: { items: readonly DemographicOption[] }) => (
  <Column testID="demographic-options" borderTopWidth={1} borderColor="$cardBorderColor">
    {items.map((item) => (
      <SettingsCard
        key={item.headline}
        testID="list-option"
        headline={item.headline}
        text={item.demographicText}
        isEmpty={item.isEmpty}
        defaultText={item.defaultDemographicText}
        onPress={item.navigateToNextScreen}
      />
    ))}
  </Column>
);
