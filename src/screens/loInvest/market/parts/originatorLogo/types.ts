/**
 * What each Picture takes, on phones and in browsers alike, so that the caller needn't know which
 * one it gets.
 */
export interface PictureProps {
  address: string;
  width: number;
  height: number;
  onError: () => void;
}
