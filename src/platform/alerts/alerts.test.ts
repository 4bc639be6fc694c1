import { ActionSheetIOS, Alert } from 'react-native';

import { showActionSheet } from '../actionSheet';

import { dismissAlerts, showAlert } from './index';

const dismissActionSheet = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockReturnValue();
const openActionSheet = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
const openAlert = jest.spyOn(Alert, 'alert').mockReturnValue();

const action = jest.fn();
const showSheet = () => showActionSheet?.({ options: [{ title: 'Delete', action }], cancelButtonIndex: 0 });

beforeEach(() => jest.clearAllMocks());

it('disables an open alert', async () => {
  showAlert({ title: 'Disclaimer', buttons: [{ text: 'Continue', onPress: action }] });
  await dismissAlerts();
  openAlert.mock.calls[0][2]?.[0].onPress?.();
  expect(action).not.toHaveBeenCalled();
});

it('closes an action sheet only while it is open', async () => {
  await dismissAlerts();
  showSheet();
  openActionSheet.mock.calls[0][1](0);
  await dismissAlerts();
  expect(dismissActionSheet).not.toHaveBeenCalled();
  showSheet();
  await dismissAlerts();
  await dismissAlerts();
  expect(dismissActionSheet).toHaveBeenCalledTimes(1);
});
