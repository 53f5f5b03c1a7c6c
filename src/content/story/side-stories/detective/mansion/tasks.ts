/** The right-hand rule, which leads through any maze whose walls are connected. */
export const HUG_WALL = `
        def hug_wall {
          if right_is_clear {
            right()
            forward()
          }
          elif front_is_clear {
            forward()
          }
          else {
            left()
          }
        }`;

/** What the children's own functions are called in Persian. */
export const NAMES = { hug_wall: 'دست_به_دیوار', shelf: 'قفسه', hall: 'راهرو' };
