import { NavigationRouteContext, useNavigation } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect } from 'react';
import { Platform, type Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useEscapeKey } from '@ui/keyboard/keyboard';
import { useScreenView } from '@ui/navigation/screenViews';
import { Column, Row } from '@ui/primitives/Box';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';
import type { ColorReference } from '@ui/theme/styleReferences';

import { Button, type ButtonProps } from './Button';
import { HideTabBar } from './HideTabBar';
import { ScreenBackButton } from './ScreenBackButton';
import { ScreenBody } from './ScreenBody';
import { ScreenKeyboardInset } from './ScreenKeyboardInset';
import { ScreenTitleBar } from './ScreenTitleBar';
import { refreshButton } from './refresh';
import { useScreenFocus } from './useScreenFocus';

/** A title bar action: its content and the props of the button that wraps it. */
export interface HeaderAction extends Omit<ButtonProps, 'children'> {
  element?: ReactNode;
}

export interface BaseScreenProps {
  /** The navigator shows this screen without a transition. */
  animationDisabled?: boolean;
  backButtonTestID?: string;
  bounces?: boolean;
  children?: ReactNode;
  /** The screen's route name; only "Login" has a different background. */
  currentScreen?: string;
  /** Replaces the title bar. */
  customHeader?: ReactNode;
  /** Between the title bar and the body. */
  customSubHeader?: ReactNode;
  /** Receives the body's scroll offset. */
  deltaYRef?: Animated.Value;
  disableRefresh?: boolean;
  /** Wraps the body in a scroll view. Pass false if the screen has its own list. */
  embedInScrollView?: boolean;
  /** Called when the body scrolls. */
  handleScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Replaces the back button. */
  headerLeft?: HeaderAction;
  headerRight?: HeaderAction;
  /** A control at the right of the title bar that handles its own presses, such as a `PopUpMenu`. */
  headerMenu?: ReactNode;
  hideHeader?: boolean;
  hideBottomTabBar?: boolean;
  /** The screen is presented as a modal; on web, Escape closes it. */
  isModal?: boolean;
  /** Overrides the back button's default action. */
  onGoBackPress?: () => void;
  /** A screen with its own list also passes this to the list, for pull-to-refresh. */
  onRefresh?: () => void;
  /** Sticks to the top of the body while the rest scrolls under it. */
  overlay?: ReactNode;
  refreshing?: boolean;
  screenBackgroundColor?: ColorReference;
  screenTitle?: string;
  showBackButton?: boolean;
  /** Under the body; doesn't scroll. */
  stickyFooter?: ReactNode;
}

const HeaderButton = ({ element, ...props }: HeaderAction) => (
  <Button variant="tertiary" backgroundColor="$cardBackground" {...props}>
    {element}
  </Button>
);

/** Background color around the screen and behind the status bar. */
const outerBackground = (isLogin: boolean, isDark: boolean): string => {
  if (isLogin) return isDark ? colorTokens.blackTransparentBackground : colorTokens.grayBackground;
  return isDark ? colorTokens.gray4Dark : colorTokens.white;
};

/**
 * The frame of every screen: title bar, scrolling body, footer.
 *
 *   <BaseScreen
 *     screenTitle={t('…')}
 *     headerRight={{ element: <ScreenButtonText title={t('…')} />, onPress: save }}
 *   >
 */
export const BaseScreen = ({
  animationDisabled = false,
  backButtonTestID = 'navigate-back-btn',
  currentScreen,
  customHeader,
  customSubHeader,
  disableRefresh = false,
  embedInScrollView = true,
  headerLeft,
  headerRight,
  headerMenu,
  hideHeader = false,
  hideBottomTabBar = false,
  isModal = false,
  onGoBackPress,
  onRefresh,
  refreshing = false,
  screenTitle,
  showBackButton = true,
  stickyFooter,
  ...body
}: BaseScreenProps) => {
  const navigation = useNavigation();
  const route = useContext(NavigationRouteContext);
  const isDark = useIsDarkMode();

  useEffect(() => {
    if (animationDisabled) navigation.setOptions({ animation: 'none' });
  }, [animationDisabled, navigation]);

  const goBack = () => (onGoBackPress ? onGoBackPress() : navigation.goBack());
  useEscapeKey(isModal ? goBack : undefined);
  useScreenView();

  const back = showBackButton ? <ScreenBackButton testID={backButtonTestID} onPress={goBack} /> : undefined;
  const refresh = onRefresh && !disableRefresh ? { refreshing, onRefresh } : undefined;
  const reload = refresh && refreshButton(refresh);
  const hasTitleBar = !hideHeader && !customHeader;
  // Only iOS presents a modal as a sheet below the status bar. On Android it fills the screen.
  const isSheet = isModal && Platform.OS === 'ios';

  return (
    <SafeAreaView
      edges={isSheet ? ['left', 'right'] : ['left', 'right', 'top']}
      style={{ flex: 1, backgroundColor: outerBackground(currentScreen === 'Login', isDark) }}
    >
      {hideBottomTabBar ? <HideTabBar /> : null}
      <ScreenKeyboardInset scrolls={embedInScrollView}>
        <Column
          ref={useScreenFocus()}
          role="main"
          testID={route && `screen-${route.name}`}
          flex={1}
          backgroundColor="$cardBackground"
        >
          {hideHeader ? null : customHeader}
          {hasTitleBar ? (
            <ScreenTitleBar
              title={screenTitle}
              leftAction={headerLeft ? <HeaderButton {...headerLeft} /> : back}
              rightAction={
                reload || headerRight || headerMenu ? (
                  <Row alignItems="center">
                    {reload}
                    {headerRight ? <HeaderButton ml={8} {...headerRight} /> : null}
                    {headerMenu}
                  </Row>
                ) : undefined
              }
              hideBottomBorder={Boolean(customSubHeader)}
              {...(isModal && { pt: 10 })}
            />
          ) : null}
          {customSubHeader}
          <ScreenBody
            {...body}
            embedInScrollView={embedInScrollView}
            refresh={refresh}
            reload={hasTitleBar ? undefined : reload}
          />
          {stickyFooter ? <Column>{stickyFooter}</Column> : null}
        </Column>
      </ScreenKeyboardInset>
    </SafeAreaView>
  );
};
