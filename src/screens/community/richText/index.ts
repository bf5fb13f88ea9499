export { bodyOf } from './bodyOf';
export { nodesOf } from './deserialize';
export { isBlank } from './isBlank';
export { readContent } from './nodes';
export { embedAddress, renderContent, serializePlainText } from './serialize';
export { isVideoFrame, videoIdOf } from './video';
