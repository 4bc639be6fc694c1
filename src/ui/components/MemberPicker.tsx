import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';

import { formattedDate } from '@core/utils/dates';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { ProfileSolidIcon } from '@ui/icons/ProfileSolidIcon';
import { themedStyles } from '@ui/theme/themedStyles';

import { PopUpMenu } from './PopUpMenu';

export interface MemberPickerItem {
  id: string;
  name: string;
  /** Date of birth in the API's format. */
  dob?: string;
}

interface MemberPickerProps {
  members: readonly MemberPickerItem[];
  /** The initially selected member; later changes are ignored. */
  memberIndex?: number;
  onChange: (id: string) => void;
  heading?: string;
  testID?: string;
}

const useStyles = themedStyles({
  block: {
    bg: '$cardBackground',
    borderBottomWidth: 1,
    borderColor: '$cardBorderColor',
    px: 16,
    py: 8,
  },
  heading: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: '$color', mb: 4 },
  face: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  texts: { flexShrink: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { fontSize: 18, lineHeight: 24, color: '$color', flexShrink: 1 },
  dob: { fontSize: 12, lineHeight: 18, color: '$color', mt: 2 },
});

/** Selects the member whose data a screen shows, and remembers the selection. */
export const MemberPicker = ({ members, memberIndex = 0, onChange, heading, testID }: MemberPickerProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const initial = members[memberIndex] ?? members[0];
  const [selectedId, setSelectedId] = useState(initial?.id);
  if (selectedId === undefined && initial) setSelectedId(initial.id);
  if (!initial) return null;

  const selected = members.find(({ id }) => id === selectedId) ?? initial;
  const title = heading ?? t('components.memberPicker.heading');
  const dob = formattedDate(selected.dob);
  return (
    <View testID="member-picker" style={styles.block}>
      <Text style={styles.heading}>{title}:</Text>
      <PopUpMenu
        aria-label={title}
        valueText={[selected.name, dob].filter(Boolean).join(', ')}
        items={members.map((member) => ({
          id: member.id,
          title: [member.name, formattedDate(member.dob)].filter(Boolean).join('\n'),
        }))}
        selectedId={selected.id}
        testID={testID}
        onChoose={(id) => {
          if (members.some((member) => member.id === id)) setSelectedId(id);
          onChange(id);
        }}
      >
        <View style={styles.face}>
          <ProfileSolidIcon />
          <View style={styles.texts}>
            <View style={styles.nameLine}>
              <Text style={styles.name}>{selected.name}</Text>
              <ChevronIcon direction="down" size={20} strokeWidth={2} />
            </View>
            {dob && <Text style={styles.dob}>{dob}</Text>}
          </View>
        </View>
      </PopUpMenu>
    </View>
  );
};
