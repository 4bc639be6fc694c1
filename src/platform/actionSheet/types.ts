export interface ActionSheetRequest {
  options: readonly { title: string; action: () => void }[];
  cancelButtonIndex: number;
}

export type ShowActionSheet = (request: ActionSheetRequest) => void;
