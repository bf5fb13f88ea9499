/** Writes lines into a native file, before a place that Expo's template has. They are written once. */
exports.written = (lines, place) => (native) => {
  const file = native.modResults;
  if (file.contents.includes(lines)) return native;
  if (!place.test(file.contents))
    throw new Error(`Expo writes ${file.path} in another way than it did: see who uses config/nativeLines.js.`);
  file.contents = file.contents.replace(place, (found) => lines + found);
  return native;
};
