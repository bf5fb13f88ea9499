/*
 * Draws 3:2 country flags from SVG text fetched on demand. A flag first looks in a module-wide
 * cache; on a miss it shows a pale tile while the art loads, then redraws once its code is found.
 * Loaded art stays in the cache, so later mounts draw at once.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { type SvgProps, SvgXml } from 'react-native-svg';
import type { Drawing } from '../drawing';
import { group } from '../lazily';

/** The countries that have a flag. */
const countries =
  'ac ad ae af ag ai al am ao aq ar as at au aw ax az ba bb bd be bf bg bh bi bj bl bm bn bo bq br bs bt bv bw by bz ca cc cd cf cg ch ci ck cl cm cn co cr cu cv cw cx cy cz de dj dk dm do dz ec ee eg eh er es et eu fi fj fk fm fo fr ga gb gd ge gf gg gh gi gl gm gn gp gq gr gs gt gu gw gy hk hm hn hr ht hu ic id ie il im in io iq ir is it je jm jo jp ke kg kh ki km kn kp kr kw ky kz la lb lc li lk lr ls lt lu lv ly ma mc md me mf mg mh mk ml mm mn mo mp mq mr ms mt mu mv mw mx my mz na nc ne nf ng ni nl no np nr nu nz om pa pe pf pg ph pk pl pm pn pr ps pt pw py qa re ro rs ru rw sa sb sc sd se sg sh si sj sk sl sm sn so sr ss st sv sx sy sz ta tc td tf tg th tj tk tl tm tn to tr tt tv tw tz ua ug um us uy uz va vc ve vg vi vn vu wf ws xa xc xk xo ye yt za zm zw';

/** What has come so far, by code. */
const known = new Map<string, string>();
/**
 * Distinct codes requested so far; entries are never removed, so the count only grows.
 */
const asked = new Set<string>();
/** Most screens show a few flags. A list of countries shows them all, and they come together. */
const few = 20;

async function load(code: string) {
  // Counted before the first await, so flags mounted together are already tallied when the import
  // resolves.
  asked.add(code);
  const { allFlags, flags } = await import('../flags');
  // The 21st distinct code switches from single files to the full set, whose keys are lowered to
  // match lookups.
  if (asked.size > few) {
    for (const [country, art] of Object.entries(await allFlags())) known.set(country.toLowerCase(), art);
  } else if (!known.has(code)) {
    // A code without art stays out of the cache, and its tile stays blank.
    const art = await flags[code]?.();
    if (art) known.set(code, art.default);
  }
  return known.get(code);
}

function useFlag(code: string) {
  const [art, setArt] = useState(() => known.get(code));
  useEffect(() => {
    if (art) return;
    // Set on unmount or a code change, so a late load does not touch state.
    let left = false;
    load(code).then(
      (found) => left || setArt(found),
      () => {
        // Without its flag a country still has its name.
      },
    );
    return () => {
      left = true;
    };
  }, [art, code]);
  return art;
}

/** White flags would end nowhere on a white ground. */
const edge = { position: 'absolute', inset: 0, borderWidth: 0.75, borderColor: '#0B1B4530' } as const;

function Flag({ code, width = 24, height = 24, style }: { code: string } & SvgProps) {
  const xml = useFlag(code);
  // Largest 3:2 face that fits the box: 24 by 24 gives side 24, hence 24 by 16 with radius 2.4.
  const side = Math.min(Number(width), Number(height) * 1.5);
  const face = { width: side, height: (side * 2) / 3, borderRadius: side / 10, overflow: 'hidden' } as const;
  return (
    <View
      style={[{ width: Number(width), height: Number(height), alignItems: 'center', justifyContent: 'center' }, style]}
    >
      <View style={[face, { backgroundColor: '#E8EDF5' }]}>
        {xml && <SvgXml xml={xml} width="100%" height="100%" />}
        <View style={[edge, { borderRadius: side / 10 }]} />
      </View>
    </View>
  );
}

/**
 * The code follows the spread, so settings cannot replace it.
 */
const entries = countries
  .split(' ')
  .map((code): [string, Drawing] => [code, (settings) => <Flag {...settings} code={code} />]);

/** Flags by two-letter country code in lower case. */
export default group<Drawing, 'us'>(Object.fromEntries(entries) as Record<'us', Drawing>);
