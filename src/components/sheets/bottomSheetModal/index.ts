export { BottomSheetModal, type BottomSheetModalHandle, type BottomSheetModalProps } from './BottomSheetModal';
export { BottomSheetModalStyle } from './BottomSheetModalStyle';
export { SheetClose } from './SheetClose';
