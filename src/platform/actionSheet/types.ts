export interface ActionSheetRequest {
  title?: string;
  message?: string;
  options: readonly { title: string; action?: () => void }[];
  cancelButtonIndex: number;
  destructiveButtonIndex?: number;
}

export type ShowActionSheet = (request: ActionSheetRequest) => void;
