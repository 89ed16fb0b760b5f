/** Sets the stage up as the game does. The pictures give the buttons their sizes; none of them has to come. */
import { pictures } from '../sandbox/art/pictures'
import { StageConfig } from '../src/boot/StageConfig'
import { loader } from '../src/engine'

StageConfig.init()
Object.assign(loader.atlas.pictures, pictures)
loader.load = () => {}
