/**
 * The scenes of the main story in the order of play, act by act. The hub counts a child's pieces by
 * them, so it doesn't have to load the story.
 */
export const MAIN_SCENE_IDS: readonly string[] = `
  op-00a op-00b
  sc-00b sc-A1 sc-A2 sc-A3 sc-A4 sc-Ai1 sc-A5 sc-A6 sc-A7 sc-A8 sc-Ai2 sc-A9 sc-A10 sc-A11
  vg-01 vg-02 vg-03 vg-04 vg-05 vg-06 vg-07 vg-08 vg-09 vg-10
  sc-At2 sc-A20 sc-A21 sc-A22
  fm-01 fm-02 fm-03 fm-04 fm-05 fm-06 fm-07 fm-08 fm-09 fm-10 fm-11 fm-12 fm-13 fm-14 fm-15 fm-16
  rv-01 rv-02 rv-03 rv-04 rv-05 rv-06 rv-07 rv-08 rv-09 rv-10 rv-11 rv-12 rv-13 rv-14 rv-15 rv-16
  mt-01 mt-02 mt-03 mt-04 mt-05 mt-06 mt-07 mt-08 mt-09 mt-10 mt-11 mt-12 mt-13 mt-14 mt-15 mt-16
  mt-17 mt-18
  rs-01 rs-02 rs-03 rs-04 rs-05 rs-06 rs-07 rs-08 rs-09 rs-10 rs-11 rs-12 rs-13 rs-14 rs-15 rs-16
  rs-17 rs-18 rs-19 rs-20 rs-21 rs-22 rs-23 rs-24 rs-25 rs-26 rs-27 rs-28 rs-29 rs-boss rs-30
  sc-At1 sc-A12 sc-A13 sc-A14 sc-A15 sc-A16 sc-A17 sc-A18 sc-A19 gd-01 gd-02 gd-03 gd-04 gd-05
  gd-06 gd-07 gd-08 gd-09 gd-10 gd-11 gd-12 gd-13 gd-14 gd-15 gd-16 gd-17 gd-18 gd-19 gd-20 gd-21
  gd-22
`
  .trim()
  .split(/\s+/);
