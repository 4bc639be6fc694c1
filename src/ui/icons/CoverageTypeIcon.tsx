import { COVERAGE_TYPE, type CoverageType } from '@core/plan/coverageType';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { DentalIcon } from './DentalIcon';
import { MedicalIcon } from './MedicalIcon';
import { RxIcon } from './RxIcon';
import { TransportationIcon } from './TransportationIcon';
import { VisionIcon } from './VisionIcon';
import type { CategoryIconProps } from './categoryIcon';

const icons = new Map(
  Object.entries({
    [COVERAGE_TYPE.DENTAL]: { Icon: DentalIcon, testID: 'coverage-icon-dental' },
    [COVERAGE_TYPE.MEDICAL]: { Icon: MedicalIcon, testID: 'coverage-icon-medical' },
    [COVERAGE_TYPE.PRESCRIPTION_DRUG]: { Icon: RxIcon, testID: 'coverage-icon-rx' },
    [COVERAGE_TYPE.TRANSPORTATION]: { Icon: TransportationIcon, testID: 'coverage-icon-transportation' },
    [COVERAGE_TYPE.VISION]: { Icon: VisionIcon, testID: 'coverage-icon-vision' },
  }),
);

interface CoverageTypeIconProps extends CategoryIconProps {
  coverageType?: CoverageType | (string & {});
}

/** The icon for a coverage type; renders nothing if the type has none. */
export const CoverageTypeIcon = ({ coverageType = '', ...props }: CoverageTypeIconProps) => {
  const isDarkMode = useIsDarkMode();
  const entry = icons.get(coverageType);
  return entry && <entry.Icon isDarkMode={isDarkMode} testID={entry.testID} {...props} />;
};
