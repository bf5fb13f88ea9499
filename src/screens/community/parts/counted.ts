/** The text for so many: "1 comment", "2 comments". */
export const counted = <Key extends string>(key: Key, count: number) => (count === 1 ? (`${key}_one` as const) : key);
