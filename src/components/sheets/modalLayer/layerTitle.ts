import { createContext, useContext } from 'react';

export const LayerTitle = createContext<string | undefined>(undefined);

/** The id for the text that names the layer around it, where nobody has given that a label. */
export const useLayerTitle = () => useContext(LayerTitle);
