"""Cuts the interface's faces out of Inter's variable font, and joins the halves of Tagesschrift.

Needs fonttools with brotli, and the files of two npm packages:
  mkdir /tmp/faces && cd /tmp/faces
  npm pack inter-ui@4.1.1 && tar xf inter-ui-4.1.1.tgz
  npm pack @fontsource/tagesschrift && mkdir tagesschrift && tar xf fontsource-tagesschrift-*.tgz -C tagesschrift
  python3 tools/faces.py /tmp/faces
"""

import sys
from pathlib import Path

from fontTools import merge, subset
from fontTools.ttLib import TTFont
from fontTools.varLib import instancer

SOURCES = Path(sys.argv[1])
PROJECT = Path(__file__).parent.parent
OUT = PROJECT / "assets/fonts"
BROWSER_OUT = PROJECT / "public/fonts"

# Optical size and line height in ems. Text set without a line height of its own still gets a composed one.
TEXT = (18, 1.3)
DISPLAY = (32, 1.16)
FACES = {
    "Text-Roman": (TEXT, 400, "InterVariable"),
    "Text-Italic": (TEXT, 400, "InterVariable-Italic"),
    "Text-Medium": (TEXT, 500, "InterVariable"),
    "Text-MediumItalic": (TEXT, 500, "InterVariable-Italic"),
    "Text-Bold": (TEXT, 700, "InterVariable"),
    "Text-BoldItalic": (TEXT, 700, "InterVariable-Italic"),
    "Display-Light": (DISPLAY, 300, "InterVariable"),
    "Display-Roman": (DISPLAY, 400, "InterVariable"),
    "Display-Medium": (DISPLAY, 500, "InterVariable"),
    "Display-Bold": (DISPLAY, 700, "InterVariable"),
    "Display-Black": (DISPLAY, 900, "InterVariable"),
}

# Latin with Vietnamese, Greek, Cyrillic, punctuation, currencies, arrows and a few signs.
LETTERS = [(0x20, 0x24F), (0x2B0, 0x3FF), (0x400, 0x4FF), (0x1E00, 0x1EFF)]
SIGNS = [(0x2000, 0x206F), (0x2070, 0x209F), (0x20A0, 0x20BF), (0x2100, 0x2199), (0x2200, 0x2265), (0x2713, 0x2717)]
# A browser takes each face in two files, and the second one only when a text needs it.
LATIN = [(0x20, 0x17F), (0x2000, 0x206F), (0x20A0, 0x20BF), (0x2122, 0x2122), (0x2190, 0x2193)]
OTHER_LETTERS = [(0x180, 0x24F), (0x2B0, 0x4FF), (0x1E00, 0x1EFF)]
OTHER_SIGNS = [(0x2070, 0x209F), (0x2100, 0x2121), (0x2123, 0x218F), (0x2194, 0x2199), (0x2200, 0x2265), (0x2713, 0x2717)]
BROWSER_FILES = {"latin": LATIN, "other": OTHER_LETTERS + OTHER_SIGNS}
FEATURES = ["kern", "mark", "mkmk", "ccmp", "locl", "calt", "case", "tnum", "frac"]


def use_alternate(font, feature, character):
    """Makes a stylistic alternate the normal form of a character."""
    gsub = font["GSUB"].table
    record = next(r for r in gsub.FeatureList.FeatureRecord if r.FeatureTag == feature)
    cmap = font.getBestCmap()
    for index in record.Feature.LookupListIndex:
        for table in gsub.LookupList.Lookup[index].SubTable:
            table = getattr(table, "ExtSubTable", table)
            other = getattr(table, "mapping", {}).get(cmap[ord(character)])
            if other:
                for part in font["cmap"].tables:
                    if ord(character) in part.cmap:
                        part.cmap[ord(character)] = other
                return
    raise SystemExit(f"{feature} has no alternate for {character}")


def set_line_height(font, line_height):
    """Capitals stand in the middle of the line, so that labels are centred in their buttons."""
    units, capitals = font["head"].unitsPerEm, font["OS/2"].sCapHeight
    descent = round((line_height * units - capitals) / 2)
    ascent = capitals + descent
    font["hhea"].ascent, font["hhea"].descent, font["hhea"].lineGap = ascent, -descent, 0
    os2 = font["OS/2"]
    os2.sTypoAscender, os2.sTypoDescender, os2.sTypoLineGap = ascent, -descent, 0
    os2.usWinAscent, os2.usWinDescent = ascent, descent


def rename(font, name):
    for record_id, text in {1: f"Vexo {name}", 2: "Regular", 4: f"Vexo {name}", 6: f"Vexo{name}"}.items():
        font["name"].setName(text, record_id, 3, 1, 0x409)
    for record_id in (3, 16, 17, 21, 22, 25):
        font["name"].removeNames(nameID=record_id)


def keep(font, ranges):
    options = subset.Options(layout_features=FEATURES, hinting=False, name_IDs=["*"], notdef_outline=True)
    cutter = subset.Subsetter(options)
    cutter.populate(unicodes=[code for first, last in ranges for code in range(first, last + 1)])
    cutter.subset(font)


def cut(name, look, weight, source):
    optical_size, line_height = look
    font = instancer.instantiateVariableFont(
        TTFont(SOURCES / f"package/variable/{source}.woff2"), {"opsz": optical_size, "wght": weight}, inplace=True
    )
    use_alternate(font, "cv10", "G")
    keep(font, LETTERS + SIGNS)
    set_line_height(font, line_height)
    rename(font, name)
    font.flavor = None
    font.save(OUT / f"{name}.ttf")


def pack_for_browsers(name):
    """Returns the style rules of a face."""
    rules = ""
    for part, ranges in BROWSER_FILES.items():
        font = TTFont(OUT / f"{name}.ttf")
        keep(font, ranges)
        font.flavor = "woff2"
        font.save(BROWSER_OUT / f"{name}-{part}.woff2")
        letters = ", ".join(f"U+{first:X}-{last:X}" for first, last in ranges)
        rules += f"""@font-face {{
  font-family: "NHG{name}";
  src: url("/fonts/{name}-{part}.woff2");
  unicode-range: {letters};
  font-display: swap;
}}
"""
    return rules


def join_tagesschrift():
    """This title family comes in two halves, and as woff, which phones don't read."""
    halves = []
    for part in ("latin", "latin-ext"):
        half = TTFont(SOURCES / f"tagesschrift/package/files/tagesschrift-{part}-400-normal.woff")
        half.flavor = None
        half.save(f"/tmp/tagesschrift-{part}.ttf")
        halves.append(f"/tmp/tagesschrift-{part}.ttf")
    merge.Merger().merge(halves).save(OUT / "Tagesschrift.ttf")


if __name__ == "__main__":
    OUT.mkdir(parents=True, exist_ok=True)
    BROWSER_OUT.mkdir(parents=True, exist_ok=True)
    for name, (look, weight, source) in FACES.items():
        cut(name, look, weight, source)
    (BROWSER_OUT / "faces.css").write_text("".join(pack_for_browsers(name) for name in FACES))
    join_tagesschrift()
