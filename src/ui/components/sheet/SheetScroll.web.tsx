import { ScrollView, type ScrollViewProps } from 'react-native';

/** See SheetScroll.tsx. On web, SheetFrame decides whether a touch scrolls or drags. */
export const SheetScroll = (props: ScrollViewProps) => (
  <ScrollView tabIndex={0} {...props} style={[{ overscrollBehavior: 'contain' } as object, props.style]} />
);
