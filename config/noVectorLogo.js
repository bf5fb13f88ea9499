/** A QR code's logo is a bitmap here: vector ones would bring in a reader of whole style sheets. */
export const LocalSvg = () => null;
