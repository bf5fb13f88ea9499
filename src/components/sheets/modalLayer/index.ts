export { useLayerTitle } from './layerTitle';
export { ModalLayer, type ModalLayerProps } from './ModalLayer';
