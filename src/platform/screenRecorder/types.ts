/** The outside service that films what happens on the screen. Each call can fail. */
export interface ScreenRecorder {
  /** Once, before anything else. */
  setup(key: string): Promise<void>;
  /** Whose screen it is. */
  setUserIdentifier(id: string, properties: Record<string, string>): Promise<void>;
  startRecording(): Promise<void>;
  isRecording(): Promise<boolean>;
  stopRecording(): Promise<void>;
}
