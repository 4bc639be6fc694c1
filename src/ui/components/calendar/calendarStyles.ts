import type { TextStyle } from 'react-native';

import { fontFace } from '@ui/theme/fontFace';

/** Font sizes ignore the member's text size setting: they are already large and would overflow the cells. */
const stylesFor = (colors: { background: string; accent: string; text: string; weekDay: string }) =>
  ({
    weekDaysContainerStyle: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: -4 },
    weekDaysTextStyle: {
      ...fontFace('OpenSans-Bold'),
      fontSize: 13,
      textTransform: 'uppercase',
      textAlign: 'center',
      color: colors.weekDay,
      opacity: 0.3,
    },
    monthContainerStyle: {},
    dayContainerStyle: {
      width: 44,
      height: 44,
      flexShrink: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background,
    },
    todayContainerStyle: { borderWidth: 0, backgroundColor: colors.background },
    todayTextStyle: { fontSize: 20, color: colors.accent },
    selectedTextStyle: { ...fontFace('OpenSans-Bold'), fontSize: 20, color: colors.accent },
    calendarTextStyle: { ...fontFace('OpenSans'), fontSize: 20, color: colors.text },
  }) satisfies Record<string, TextStyle>;

export const stylesLight = stylesFor({
  background: '#fff',
  accent: '#007AFF',
  text: '#000',
  weekDay: '#747678',
});
export const stylesDark = stylesFor({
  background: '#1C1C1E',
  accent: '#1387EC',
  text: '#fff',
  weekDay: '#dedede',
});

export const selectedItemColor = 'rgba(0, 122, 255, 0.12)';
