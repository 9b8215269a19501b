/*
 * Supplies the app's Spanish interface texts as one flat object of message ids and strings, passed
 * to messageCatalog, whose result is the default export. Many values are plain text, while others
 * are ICU message patterns whose braces are filled at format time with named arguments, plural
 * forms or select branches. The ids are dotted paths grouped by the area that shows the text, and
 * the same wording is often repeated under several ids, so a change of term has to be made at each
 * of them. Nothing here is computed: plural choice and substitution are left to whatever formats
 * the messages.
 */
import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({
  'tovima.components.Chip.remove': 'Quitar {value}',

  'tovima.components.CommentCoposer.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Agrega un comentario. Para etiquetar a alguien, escribe "@" y elige su nombre.',
  'tovima.components.CommentCoposer.missingAccountOption':
    '¿No encuentras a alguien? Más información',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'No puedes escribir comentarios sin conexión.',

  'tovima.components.ComposerBar.send': 'Enviar',

  'tovima.components.DatePicker.doneLabel': 'Listo',

  'tovima.components.DueDatePicker.clear': 'Quitar fecha de vencimiento',
  'tovima.components.DueDatePicker.dueDate': 'Fecha de Vencimiento',
  'tovima.components.DueDatePicker.expirationTime': 'Hora de vencimiento',

  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Agregar foto',
  'tovima.components.EditTeskStepProperty.similarItems':
    '{totalMatches, plural, one {Una Idea de Mejora similar} other {# Ideas de Mejora similares}}',

  'tovima.components.FindingAddressAlert.quickActionMessage':
    'Para conservar lo que descubriste, crearemos una Corrección cuando marques este Hallazgo como resuelto.',
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    'Para atender este Hallazgo crearemos una Idea de Mejora y te guiaremos paso a paso.',

  'tovima.components.FindingItem.noDueDate': 'Sin fecha de vencimiento',
  'tovima.components.FindingItem.findingDueDate': 'Vence: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Sin asignar',
  'tovima.components.FindingItem.assignedToYou': 'Asignado a ti',

  'tovima.components.Header.back': 'Atrás',
  'tovima.components.Header.filters': 'Filtros',
  'tovima.components.Header.options': 'Opciones',
  'tovima.components.Header.refresh': 'Actualizar',

  'tovima.containers.TezkViewScreen.owner': 'Autor',
  'tovima.containers.TezkViewScreen.coach': 'Coach',
  'tovima.containers.TezkViewScreen.collaborator': 'Colaborador',
  'tovima.containers.TezkViewScreen.addTeam': 'Agregar Equipo',
  'tovima.components.ItemHeader.menu': 'Menú',

  'tovima.components.MediaStrip.add': 'Agregar foto',
  'tovima.components.MediaStrip.photo': 'Foto {number}',

  'tovima.components.NotFoundComponent.title': 'No hay contenido para mostrar',
  'tovima.components.NotFoundComponent.content': 'El contenido que buscas fue eliminado',

  'tovima.components.PhotoEditor.done': 'Listo',
  'tovima.components.PhotoEditor.freeShape': 'Libre',
  'tovima.components.PhotoEditor.mirror': 'Espejo',
  'tovima.components.PhotoEditor.reset': 'Reiniciar',
  'tovima.components.PhotoEditor.turn': 'Girar',
  'tovima.components.PhotoEditor.draw': 'Dibujar',
  'tovima.components.PhotoEditor.undo': 'Deshacer',
  'tovima.components.PhotoEditor.red': 'Rojo',
  'tovima.components.PhotoEditor.yellow': 'Amarillo',
  'tovima.components.PhotoEditor.blue': 'Azul',
  'tovima.components.PhotoEditor.white': 'Blanco',
  'tovima.components.PhotoEditor.black': 'Negro',

  'tovima.components.Picker.doneLabel': 'Listo',
  'tovima.components.Picker.placeholder': 'Elige una opción...',

  'tovima.components.RefreshButton.refresh': 'Actualizar',

  'tovima.components.RoutineItem.creationDateLabel': 'Inicio: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Fin: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Sin tipo',

  'tovima.components.SearchBar.clear': 'Borrar búsqueda',
  'tovima.components.SearchBar.filters': 'Filtros',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Algo salió mal',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Ocurrió un error al sincronizar.\n\nDetalles: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage':
    'La aplicación lo sigue intentando por sí sola.',
  'tovima.containers.SyncStatusBadge.retryButton': 'Reintentar',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Cancelar',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Contenido offline',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    'Este contenido está guardado en tu dispositivo porque no se detectó conexión a internet.\n\nEn cuanto haya una conexión estable se subirá y podrás compartirlo con tu Equipo.',

  'tovima.containers.TeamListScreen.TeamListItem.members':
    '{number, plural, one {un miembro} other {# miembros}}',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Líder',

  'tovima.components.TeskFeedCard.like': 'Me gusta, {total}',
  'tovima.components.TeskFeedCard.comments': 'Comentarios, {total}',
  'tovima.components.TeskFeedCard.share': 'Compartir, {total}',

  'tovima.components.NotLoaded.title': 'No se pudo cargar',
  'tovima.components.NotLoaded.offline': 'Conecta tu teléfono a internet e intenta de nuevo.',
  'tovima.components.NotLoaded.retry': 'Reintentar',
  'tovima.components.TeskOfflineState.title': 'No se pudo cargar el Tesk',
  'tovima.components.TeskOfflineState.message':
    'La conexión es limitada o no está disponible.\nIntenta de nuevo más tarde.',

  'tovima.components.TranslatedContentIndicator.translatedTitle': 'Idioma original: {language}',

  'tovima.components.commentCard.translateComment': 'Traducir comentario',
  'tovima.components.commentCard.seeOriginal': 'Ver original ({lang})',
  'tovima.components.commentCard.replyButton': 'Responder',

  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Descartar cambios',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Se perderán tus últimos cambios. No podrás deshacer esta acción.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Guardar y cerrar',

  'tovima.hocs.withImagePicking.errorTitle': 'No se pudo procesar tu foto',
  'tovima.hocs.withImagePicking.errorMessage': 'Intenta de nuevo.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle': 'Error al elegir una foto de tu galería',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Mensaje: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': '¿Eliminar foto?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage':
    '¿Seguro que quieres eliminar esta foto?',
  'tovima.hocs.withImagePicking.deleteButton': 'Eliminar',
  'tovima.hocs.withImagePicking.cancelButton': 'Cancelar',

  'tovima.hocs.withImagesManagement.errorTitle': 'No se pudo procesar tu foto',
  'tovima.hocs.withImagesManagement.errorMessage': 'Intenta de nuevo.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle':
    'Error al elegir una foto de tu galería',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Detalles: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    'La foto que elegiste pesa más de {maxImageSize} MB.\nPrueba con otra.',
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': '¿Eliminar foto?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    '¿Seguro que quieres eliminar esta foto?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Eliminar',
  'tovima.hocs.withImagesManagement.cancelButton': 'Cancelar',
  'tovima.hocs.withImagesManagement.takePhoto': 'Tomar foto',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Elegir de la galería',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Unidad de negocio',
  'tovima.containers.AccountLocation.countryLabel': 'País',
  'tovima.containers.AccountLocation.siteLabel': 'Sitio',
  'tovima.containers.AccountLocation.continueButton': 'Continuar',

  'tovima.containers.AccountSelector.noResults': 'No se encontró ningún usuario',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'No encontramos resultados para "{searchInputText}".',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'elegiste al menos a un usuario que no ha activado su cuenta de Mendu. Invítalo a unirse.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Usuarios inactivos: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Cerrar',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    'Estos son los miembros del Equipo "{teamName}". Si buscas a alguien más, usa la barra de búsqueda de arriba.',

  'tovima.containers.AddTeskTeam.coach': 'Coach',
  'tovima.containers.AddTeskTeam.collaborator': 'Colaborador',
  'tovima.containers.AddTeskTeam.title': 'Equipo',
  'tovima.containers.AddTeskTeam.mainAction': 'Guardar',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Nombre o correo',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Tesks como Coach: {currentLoad}{maxLoad, plural, =0 {} one { de #} other { de #}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage': 'Solo puedes agregar 5 colaboradores',
  'tovima.containers.AddTeskTeam.noResults': 'No se encontró ningún usuario',
  'tovima.containers.AddTeskTeam.searchTermNoResult':
    'No encontramos resultados para "{searchTerm}".',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'elegiste al menos a un usuario que no ha activado su cuenta de Mendu. Invítalo a unirse.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Usuarios inactivos: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Cerrar',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    'Ahora la lista muestra primero a los miembros de tu Equipo. Para agregar a alguien más, busca su nombre en la barra de búsqueda.',
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'Ok',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Error al tomar tu foto',
  'tovima.containers.Camera.tryAgainMessage': 'Intenta de nuevo.',
  'tovima.containers.Camera.errorPermissionTitle':
    'Necesitamos tu permiso para tomar y guardar fotos',
  'tovima.containers.Camera.flash':
    'Flash: {flashMode, select, on {encendido} off {apagado} other {automático}}',
  'tovima.containers.Camera.switchCamera': 'Cambiar de cámara',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Crear nuevo Reto',
  'tovima.containers.ChallengeFormScreen.create': 'Crear',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Editar Reto',
  'tovima.containers.ChallengeFormScreen.edit': 'Actualizar',
  'tovima.containers.ChallengeFormScreen.save': 'Guardar',
  'tovima.containers.ChallengeFormScreen.attributes': 'Atributos',
  'tovima.containers.ChallengeFormScreen.tags': 'Etiquetas',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Nombre',
  'tovima.containers.ChallengeFormScreen.category': 'Categoría',
  'tovima.containers.ChallengeFormScreen.objective': 'Objetivo',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Fecha de inicio',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Fecha de fin',
  'tovima.containers.ChallengeFormScreen.description': 'Descripción',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Agregar recompensas',
  'tovima.containers.ChallengeFormScreen.rewards': 'Recompensas',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, one {} other { y {attributesCountMinusOne} más}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Creando tu Reto',
  'tovima.containers.ChallengeFormScreen.updatingChallenge': 'Actualizando tu Reto',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    'Todavía no hay objetivos. Puedes agregar uno en la configuración de tu organización, en la aplicación web.',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Objetivo',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Aplicar',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Aplicar',

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle': 'Este Reto no tiene comentarios',

  'tovima.containers.ChallengeInfo.status.active': 'Activo',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Inicia pronto',
  'tovima.containers.ChallengeInfo.status.closed': 'Cerrado',
  'tovima.containers.ChallengeInfo.startDate': 'Fecha de inicio',
  'tovima.containers.ChallengeInfo.finishDate': 'Fecha de fin',
  'tovima.containers.ChallengeInfo.description': 'Descripción',
  'tovima.containers.ChallengeInfo.owner': 'Autor',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Categoría',
  'tovima.containers.ChallengeInfo.objective': 'Objetivo',
  'tovima.containers.ChallengeInfo.location': 'Ubicación',
  'tovima.containers.ChallengeInfo.tags': 'Etiquetas',
  'tovima.containers.ChallengeInfo.rewards': 'Recompensas',

  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'Este Reto no tiene Tesks',

  'tovima.containers.ChallengeViewScreen.edit': 'Editar',
  'tovima.containers.ChallengeViewScreen.tesks': 'Tesks',
  'tovima.containers.ChallengeViewScreen.comments': 'Comen\u00adtarios',
  'tovima.containers.ChallengeViewScreen.info': 'Info',
  'tovima.containers.ChallengeViewScreen.delete': 'Eliminar',
  'tovima.containers.ChallengeViewScreen.cancel': 'Cancelar',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Agregar nuevo Tesk',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Se está eliminando tu Reto',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': '¿Eliminar Reto?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    '¿Seguro que quieres eliminar este Reto?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'No se encontró el Reto',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'El Reto que buscas fue eliminado.',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Confirma tu ubicación para continuar con Mendu',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Cerrar sesión',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Desconectado',

  'tovima.containers.CreateImprovementIdeaScreen.title': 'Crear una Idea de Mejora',
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Crear',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'Título de tu Idea de Mejora',

  'tovima.containers.CreateQuickAction.title': 'Crear una Corrección',
  'tovima.containers.CreateQuickAction.createButton': 'Crear',
  'tovima.containers.CreateTesk.titleMissing': 'Falta el título.',
  'tovima.containers.CreateQuickAction.placeholder': 'Título de tu Corrección',

  'tovima.components.InputFinancial.status.monthlyLabel': '/ mes',

  'tovima.containers.ProfileLocationsScreen.applyButton': 'Aplicar',

  'tovima.Profile.EditPersonalInformation.title': 'Información personal',
  'tovima.Profile.EditPersonalInformation.save': 'Guardar',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Nombre',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Robin',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Apellido',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Winter',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Apodo',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Rob',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'Correo electrónico',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Puesto',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Supervisor de ensamble',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Número de empleado',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Ubicación',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Etiquetas',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Este campo es obligatorio.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",

  'tovima.containers.ProfileTags.applyButton': 'Aplicar',

  'tovima.containers.Profile.EditSkills.editSkills': 'Editar habilidades',
  'tovima.containers.Profile.EditSkills.save': 'Guardar',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Agrega una habilidad',
  'tovima.containers.Profile.EditSkills.addButton': 'Agregar',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Esa habilidad ya existe',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",

  'tovima.components.EditTextProperty.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",

  'tovima.containers.TeskCard.challengeStarts': 'Inicia {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Cerrado {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, one {# Tesk} other {# Tesks}}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Tesks',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Retos',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Usuarios',

  'tovima.containers.ExplorerScreen.ListEmptyState.title': 'Todavía no hay nada que mostrar',
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Empieza por crear un Tesk o participar en un Reto',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'No encontramos coincidencias',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage':
    'Intenta buscar con otras palabras',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'No encontramos coincidencias',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'No hay coincidencias en los datos guardados.\nConecta tu teléfono a internet e intenta de nuevo.',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Filtros',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Grupos',
  'tovima.containers.FilterTeskScreen.header.apply': 'Aplicar',

  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Detalles de {title}',

  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Nada por aquí...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'No hay grupos para mostrar',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Si eliges un grupo, se quitará el filtro anterior y la lista de Tesks se actualizará.',

  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Cerrar',

  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Grupo',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Mis Equipos',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Tipo de Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'Idea de Mejora',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Corrección',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Todos',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Estado',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Categoría',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Mi rol',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Área',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'En progreso',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'No implementado',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Aprendizaje',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Completado',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Soy autor',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Soy Coach',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Soy colaborador',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Si eliges un filtro, se quitará el grupo anterior y la lista de Tesks se actualizará.',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': '¿Qué hiciste?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Atender Hallazgo',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Marcar como resuelto',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Para marcar este Hallazgo como resuelto, primero debe sincronizarse.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': 'Creando tu Tesk...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",

  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'Solo puedes agregar {limit} responsables',

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Editar Hallazgo',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Nombre del Hallazgo',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Elige responsables',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Forma de atenderlo',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle':
    'Este Hallazgo se actualizó',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'El Hallazgo que buscas ya se sincronizó y su información no está disponible aquí.',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Te quedaste sin conexión.\nAlgunas funciones pueden no estar disponibles offline.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Más información',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': '¿Eliminar Hallazgo?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Se eliminará de inmediato. No podrás deshacer esta acción.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Este Hallazgo ya se resolvió. Toca aquí para ver el resultado.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Este Hallazgo se está atendiendo. Toca aquí para ver cómo va.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Este Hallazgo se actualizó',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'El Hallazgo que buscas ya se sincronizó y su información no está disponible aquí.',
  'tovima.containers.FindingScreen.creatingTesk': 'Creando tu Tesk...',

  'tovima.containers.FindingsToAddress.title': 'Hallazgos por atender',
  'tovima.containers.FindingsToAddress.emptyStateTitle': '¡Todo listo!',
  'tovima.containers.FindingsToAddress.emptyStateMessage':
    'Ya no hay Hallazgos por atender.\n¡Que tengas un buen día!',

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel': 'Email / Usuario',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Olvidé mi contraseña',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    '¿No tienes contraseña? Te enviaremos un correo con instrucciones para restablecerla.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Recuperar contraseña',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Obligatorio',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'Correo no válido.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    'Error al recuperar la contraseña.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': '¡Listo!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Te enviamos un correo con instrucciones para recuperar tu contraseña.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Cerrar',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'El correo no corresponde a una cuenta válida.',

  'tovima.sagas.checkAccountStatus.genericError': 'Algo salió mal, intenta de nuevo.',

  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits':
    'Unidad de negocio',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'País',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Sitio',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Área',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Producto',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Otros',

  'tovima.containers.HelpScreen.help_title': 'Ayuda',
  'tovima.containers.HelpScreen.help_message':
    'Si tienes un problema o necesitas ayuda, escríbenos por chat o consulta las preguntas más frecuentes en nuestro centro de ayuda.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Si tienes un problema, consulta las preguntas más frecuentes en nuestro centro de ayuda.',
  'tovima.containers.HelpScreen.help_center': 'Centro de ayuda',
  'tovima.containers.HelpScreen.chat': 'Chat con soporte',

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Términos de servicio',
  'tovima.containers.TermsOfServiceAlert.message': '¡Ya casi! Para empezar, acepta:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'Nuestros términos de servicio',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Nuestra política de privacidad',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    'Los términos de servicio de tu organización',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Aceptar',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Cerrar sesión',

  'tovima.containers.MainScreen.routineCardTitle': 'Rutinas',
  'tovima.containers.MainScreen.routineCardMessage':
    '¡En tus marcas! Inicia una Rutina y encuentra qué mejorar.',
  'tovima.containers.MainScreen.routineCardAction': 'Ir a Rutinas',
  'tovima.containers.MainScreen.improvementIdea': 'Idea de Mejora',
  'tovima.containers.MainScreen.quickAction': 'Corrección',
  'tovima.containers.MainScreen.challenge': 'Reto',
  'tovima.containers.MainScreen.quickActionEmptyState':
    'Mira a tu alrededor: ¿hay algo fuera de lugar? ¿Un riesgo de seguridad? ¡Vamos a corregirlo!',
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    '¿Sabes cómo hacer tu trabajo más fácil o mejor? ¡La mejora del 1 % empieza aquí!',
  'tovima.containers.MainScreen.challengeEmptyState':
    '¿El mismo problema una y otra vez? ¡Invita a tu Equipo a resolverlo juntos!',
  'tovima.containers.MainScreen.validateIdeas': 'Validar ideas',
  'tovima.containers.MainScreen.validateIdeasDescription':
    '¡Hola! Revisa si tienes ideas pendientes de validar.',
  'tovima.containers.MainScreen.goToValidations': 'Ir a validaciones',
  'tovima.containers.MainScreen.create': 'Crear',
  'tovima.containers.MainScreen.activeChallenges': 'Retos activos',
  'tovima.containers.MainScreen.ideasInProgress': 'Tesks en progreso',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Tesks en progreso de mis Equipos',
  'tovima.containers.MainScreen.offlineTesks': 'Tesks offline',
  'tovima.containers.MainScreen.findingsToAddress': 'Hallazgos por atender',
  'tovima.containers.MainScreen.seeAll': 'Ver todo',
  'tovima.containers.MainScreen.ends': 'termina',
  'tovima.containers.MainScreen.hello': '¡Hola, {name}!',
  'tovima.containers.MainScreen.welcomeBack': '¡Qué bueno verte de nuevo!',
  'tovima.containers.MainScreen.headerSubtitle':
    'Tus acciones crean cultura, ¿qué vas a hacer hoy?',
  'tovima.containers.MainScreen.goToProfile': 'Ir al perfil',
  'tovima.containers.MainScreen.addPicture': 'Agrega tu foto',
  'tovima.containers.MainScreen.lastUpdate': 'Actualizado',
  'tovima.containers.MainScreen.offlineAlert':
    'Te quedaste sin conexión. Algunas funciones pueden no estar disponibles offline.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Más información',

  'tovima.components.ImageGallery.title': 'Foto',
  'tovima.components.ImageGallery.error': 'Ocurrió un error al cargar la foto.',

  'tovima.containers.AdjustTeskScreen.in_progress': 'En progreso',
  'tovima.containers.AdjustTeskScreen.complete': 'Etapa completa',
  'tovima.containers.AdjustTeskScreen.solution_question': '¿Cuál es la solución?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    '¿Qué cambiará en el estándar, el proceso, la lista de verificación, el diseño, etc., para que esta solución perdure?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel':
    '¿Qué necesitas para implementarla?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Escribe por qué no se implementó esta solución.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Guardar',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Campos faltantes: para continuar con esta etapa, completa los campos pendientes de la etapa anterior.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Ver',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Sugerir este Tesk para otro lugar',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Sugerir para otro lugar',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Marcar este Tesk como completado',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': '¡Bravo!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Completaste este Tesk. ¿Quieres agregar los impactos?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'Ir a Revisar',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Cerrar',

  'tovima.containers.CheckTeskScreen.alertTitle': '¿Marcar como Aprendizaje?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Si marcas este Tesk como Aprendizaje, se borrarán los datos de las etapas siguientes. ¿Quieres continuar?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Continuar',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Cancelar',
  'tovima.containers.CheckTeskScreen.in_progress': 'En progreso',
  'tovima.containers.CheckTeskScreen.complete': 'Etapa completa',
  'tovima.containers.CheckTeskScreen.experiment_question': '¿Funcionó el experimento?',
  'tovima.containers.CheckTeskScreen.learn_question': '¿Qué aprendiste?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'Solo aprendemos cuando fallamos. ¿Qué harías diferente la próxima vez? ¿Qué fue inesperado?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Campos faltantes: para continuar con esta etapa, completa los campos pendientes de la etapa anterior.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Ver',
  'tovima.containers.CheckTeskScreen.finish_action': 'Terminar Tesk',
  'tovima.containers.CheckTeskScreen.modal_title': 'Ahora sabes más',
  'tovima.containers.CheckTeskScreen.modal_message':
    'El experimento no funcionó, pero hoy aprendimos algo nuevo.\n\n¿Quieres crear un nuevo Tesk?',
  'tovima.containers.CheckTeskScreen.button_yes': 'Sí',
  'tovima.containers.CheckTeskScreen.button_no': 'No',
  'tovima.containers.CheckTeskScreen.save': 'Guardar',

  'tovima.containers.DoTeskScreen.labelInProgress': 'En progreso',
  'tovima.containers.DoTeskScreen.labelComplete': 'Etapa completa',
  'tovima.containers.DoTeskScreen.title': '¿Qué hiciste?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    'Para empezar esta etapa del Tesk necesitas agregar un Coach.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Agregar Coach',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Ver',
  'tovima.containers.DoTeskScreen.save': 'Guardar',
  'tovima.containers.DoTeskScreen.placeholder':
    'Haz un pequeño experimento para validar tu idea o parte de ella. ¿Puedes hacer un prototipo o una simulación ridículamente simple? ¡Probar cuesta menos que analizar!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Campos faltantes: para continuar con esta etapa, completa los campos pendientes de la etapa anterior.',

  'tovima.containers.TezkViewScreen.plan.problem': '¿Cuál es el problema?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Describe de forma clara y breve lo que hay que resolver. Un problema bien planteado está medio resuelto',
  'tovima.containers.TezkViewScreen.plan.idea': '¿Cuál es la idea?',
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    '¿Cómo puedes reducir, eliminar o prevenir el problema? ¿Puedes atacar la causa raíz? ¿Cuál sería un buen primer paso?',
  'tovima.containers.TezkViewScreen.plan.result': '¿Qué esperas lograr?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    '¿Qué esperas que pase si implementas tu idea? Describe el beneficio o la mejora que podrías lograr. ¿Puedes ponerle números?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'En progreso',
  'tovima.containers.TezkViewScreen.plan.complete': 'Etapa completa',
  'tovima.containers.TezkViewScreen.plan.category': 'Elige categorías',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Categoría',
  'tovima.containers.TezkViewScreen.plan.next': 'Siguiente',
  'tovima.containers.TezkViewScreen.plan.save': 'Guardar',

  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Opcional',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Etapa completa',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / mes',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / mes',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    '¿Cuánto bajaron los costos?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    '¿Cuánto bajaron los costos?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle':
    'Reducción de costos',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle':
    '¿Cuánto subieron los ingresos?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    '¿Cuánto subieron los ingresos, aproximadamente?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Ingresos',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle': '¿Cuánto se invirtió?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel': '¿Cuánto se invirtió?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Inversión',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    '¿Cómo estimaste los beneficios?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Por ejemplo, cuenta aquí todo lo bueno que pasó, o cómo pudo haber salido aún mejor.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Beneficios estimados',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle': '¿Qué gana la empresa?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Beneficios',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Tiempo ahorrado',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    '¿Cuánto tiempo ahorraste?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Tiempo invertido',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    '¿Cuánto tiempo invertiste?',

  'tovima.containers.TezkViewScreen.teskSettings': 'Acerca de',
  'tovima.containers.TezkViewScreen.share': 'Compartir',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Agregar a un Reto',
  'tovima.containers.TezkViewScreen.comments': 'Comentarios',
  'tovima.containers.TezkViewScreen.notes': 'Notas',
  'tovima.containers.TezkViewScreen.validate': 'Validar',
  'tovima.containers.TezkViewScreen.delete': 'Eliminar',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {Planear} mendu {Relaciona}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Hacer} mendu {Experimenta}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Comprobar} mendu {Verifica}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Ajustar} mendu {Expande}}',
  'tovima.containers.TezkViewScreen.review': 'Revisar',
  'tovima.containers.TezkViewScreen.points': '{points, plural, one {# punto} other {# puntos}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'Idea de Mejora',
  'tovima.containers.TezkViewScreen.title': '¿Eliminar Tesk?',
  'tovima.containers.TezkViewScreen.message':
    '¿Seguro que quieres eliminar este Tesk? Esta acción no se puede deshacer.',
  'tovima.containers.TezkViewScreen.deleteButton': 'Eliminar',
  'tovima.containers.TezkViewScreen.cancelButton': 'Cancelar',
  'tovima.containers.TezkViewScreen.deleteError': 'Hubo un problema al eliminar tu Tesk.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Hay contenido que todavía no se sube. Los cambios se sincronizarán cuando tengas conexión a internet.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Entendido',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'No se encontró el Tesk',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'El Tesk que buscas fue eliminado.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Aprovecha esta oportunidad de mejora: entiende el problema, experimenta y aprende.',
  'tovima.containers.TezkViewScreen.translatingTesk': 'Traduciendo Idea de Mejora...',
  'tovima.containers.TezkViewScreen.loadingTesk': 'Cargando Idea de Mejora...',

  'tovima.profileScreen.Account.language': 'Idioma',
  'tovima.profileScreen.Account.save': 'Guardar',
  'tovima.profileScreen.Account.changingLangMessage': 'Cambiando idioma...',

  'tovima.containers.LocationScreen.businessUnit': 'Unidad de negocio',
  'tovima.containers.LocationScreen.country': 'País',
  'tovima.containers.LocationScreen.mainAction': 'Guardar',
  'tovima.containers.LocationScreen.missingFieldsMessage':
    'todos los campos de ubicación son obligatorios. Completa los que faltan.',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Campos faltantes:',
  'tovima.containers.LocationScreen.site': 'Sitio',
  'tovima.containers.LocationScreen.title': 'Ubicación',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName}{attributesCount, plural, one {} other { y {attributesCountMinusOne} más}}',
  'tovima.containers.LocationScreen.applyButton': 'Aplicar',

  'tovima.containers.LoginScreen.headerTitle': 'Iniciar sesión',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'Email / Usuario',
  'tovima.containers.LoginScreen.continueButton': 'Continuar',
  'tovima.containers.LoginScreen.loadingLabel': 'Cargando...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Este campo es obligatorio',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid': 'Email o usuario no válido',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'o continúa con',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Iniciar sesión con SSO',
  'tovima.containers.LoginScreen.helpButtonMessage': '¿Necesitas ayuda?',

  'tovima.containers.MediaManagementScreen.title': 'Agregar fotos',
  'tovima.containers.MediaManagementScreen.description':
    'Puedes agregar {maxImages, plural, one {una foto} other {hasta # fotos}}.',
  'tovima.containers.MediaManagementScreen.saveButton': 'Guardar',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Escribe tus notas aquí',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'No hay notas para mostrar',

  'tovima.containers.NotificationsScreen.title': 'Notificaciones',
  'tovima.containers.NotificationsScreen.noNotifications': 'Todavía no hay notificaciones',
  'tovima.containers.NotificationsScreen.stayTuned':
    'Aquí aparecerán las notificaciones sobre tu actividad',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'No disponible',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'No podemos cargar tus notificaciones en Modo offline.\nIntenta de nuevo cuando tengas una conexión estable.',

  'tovima.components.OfflineInfo.title': 'Modo offline',
  'tovima.components.OfflineInfo.message':
    'Tu conexión a internet es lenta o no hay conexión. Algunas secciones se desactivaron o funcionan de forma limitada.\n\nAun así, puedes crear Tesks y ver el contenido que ya se cargó.\n\nLo nuevo se guarda en tu dispositivo, con una marca de que aún no se sincroniza con nuestros servidores.',

  'tovima.containers.PasswordScreen.headerTitle': 'Iniciar sesión',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Contraseña',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'La contraseña es obligatoria',
  'tovima.containers.PasswordScreen.login': 'Iniciar sesión',
  'tovima.containers.PasswordScreen.loading': 'Cargando...',
  'tovima.containers.PasswordScreen.forgottenPassword': '¿Olvidaste tu contraseña?',
  'tovima.containers.PasswordScreen.resetPassword': 'Restablecer',

  'tovima.components.ProblemSolvingScreen.title':
    'La solución de problemas no está disponible en el teléfono',
  'tovima.components.ProblemSolvingScreen.content':
    'Para ver más detalles, entra a nuestra aplicación web.',

  'tovima.containers.Profile.About.AboutCard.about': 'Acerca de',
  'tovima.containers.Profile.About.AboutCard.location': 'Ubicación',
  'tovima.containers.Profile.About.AboutCard.tags': 'Etiquetas',

  'tovima.containers.Profile.About.SkillsCard.skills': 'Habilidades',
  'tovima.containers.Profile.EmptySkills.title': 'Nada por aquí...',
  'tovima.containers.Profile.EmptySkills.message':
    'Todavía no hay habilidades para mostrar.\nDa clic en el botón de editar para agregarlas',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson':
    'Todavía no hay habilidades para mostrar.',

  'tovima.containers.Profile.EmptyLatestTesks.title': 'Todavía no hay nada que mostrar',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Para ver actividad en tu perfil, empieza por crear un Tesk.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'Este usuario no tiene actividad para mostrar.',

  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Logros',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'Tesks resaltados',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'Tesks completados',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'Tesks en progreso',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Últimos Tesks completados',
  'tovima.containers.Profile.Activity.recentCollabors': 'Colaboradores recientes',

  'tovima.componets.ProfileTeskCard.improvementIdea': 'Idea de Mejora',
  'tovima.componets.ProfileTeskCard.quickAction': 'Corrección',

  'tovima.containers.ProfileScreem.emptyState.title': 'Todavía no hay nada que mostrar',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Para ver actividad en tu perfil, empieza por crear un Tesk',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'Este usuario no tiene actividad para mostrar',

  'tovima.containers.Profile.takePicture': 'Tomar foto',
  'tovima.containers.Profile.selectPicture': 'Elegir foto',
  'tovima.containers.Profile.deletePicture': 'Eliminar foto',
  'tovima.containers.Profile.deleteImageConfirmationTitle': '¿Eliminar foto de perfil?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    '¿Seguro que quieres eliminar tu foto de perfil?',
  'tovima.containers.Profile.deleteButton': 'Eliminar',
  'tovima.containers.Profile.cancelButton': 'Cancelar',
  'tovima.containers.Profile.changePicture': 'Cambiar foto de perfil',
  'tovima.containers.Profile.showPicture': 'Foto de perfil',
  'tovima.containers.Profile.offlineAlert':
    'Sin una conexión estable a internet no se puede cargar lo más reciente de tu perfil.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Sin una conexión estable a internet no se puede cargar lo más reciente del perfil.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Entendido',
  'tovima.containers.Profile.offlineTitle': 'No se pudo cargar el contenido',
  'tovima.containers.Profile.offlineMessage':
    'La conexión es limitada o no está disponible.\nIntenta de nuevo más tarde.',
  'tovima.containers.Profile.status.pointsLabel': 'Puntos',
  'tovima.containers.Profile.status.activity': 'Actividad',
  'tovima.containers.Profile.status.myTesks': 'Tesks',
  'tovima.containers.Profile.status.aboutMe': 'Acerca de',

  'tovima.containers.Profile.status.settings': 'Configuración',
  'tovima.containers.Profile.status.account': 'Cuenta',
  'tovima.containers.Profile.status.about': 'Acerca de esta app',
  'tovima.containers.Profile.status.legalInformation': 'Información legal',
  'tovima.containers.Profile.status.termsOfService': 'Términos de servicio',
  'tovima.containers.Profile.status.privacyPolicy': 'Política de privacidad',
  'tovima.containers.Profile.status.version': 'Versión {version}-build.{buildVersion}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Todos los derechos reservados.',
  'tovima.containers.Profile.status.changePassword': 'Cambiar contraseña',
  'tovima.containers.Profile.status.language': 'Idioma',
  'tovima.containers.Profile.status.emailNotifications': 'Notificaciones por correo',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Recibe por correo notificaciones de toda la actividad de tu sitio.',
  'tovima.containers.Profile.status.weeklyReport': 'Reporte semanal',
  'tovima.containers.Profile.status.weeklyReportText':
    'Recibe cada semana un reporte de tu actividad y la de tu sitio.',
  'tovima.containers.Profile.status.pushNotifications': 'Notificaciones push',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Recibe notificaciones push en todos los dispositivos donde tengas tu sesión abierta.',
  'tovima.containers.Profile.status.shareAnalytics': 'Compartir datos de uso con Mendu',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Recopilamos algunos datos de tu actividad para darte la mejor experiencia posible.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    'Si desactivas esta opción, ya no podrás contactar a soporte por chat y tendrás que enviarnos un correo.',
  'tovima.containers.Profile.status.newPassword': 'Nueva contraseña',
  'tovima.containers.Profile.status.confirmPassword': 'Confirma la nueva contraseña',
  'tovima.containers.Profile.status.security': 'Seguridad',
  'tovima.containers.Profile.status.passwordNotMatch': 'Las contraseñas no coinciden.',
  'tovima.containers.Profile.status.updatePassword': 'Actualizar contraseña',
  'tovima.containers.Profile.status.passwordUpdateSuccess': '¡Contraseña actualizada!',
  'tovima.containers.Profile.status.passwordUpdateError': 'Error al actualizar la contraseña.',
  'tovima.containers.Profile.status.weak': 'Débil',
  'tovima.containers.Profile.status.shabby': 'Nada mal',
  'tovima.containers.Profile.status.strong': 'Fuerte',
  'tovima.containers.Profile.status.excellent': '¡Excelente!',

  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Etapa completa',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'En progreso',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': '¿Qué hiciste?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces':
    '¿Este problema podría pasar en otro lugar?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': '¿Quién resolvió este problema?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Guardar',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Describe lo que hiciste para resolver la situación',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Completar Corrección',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Campos faltantes:',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'para empezar esta etapa necesitas completar información de la etapa Antes.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Ver',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': '¡Bravo!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Completaste este Tesk. ¿Quieres agregar los impactos?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction': 'Ir a Revisar',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Cerrar',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Etapa completa',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'En progreso',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': '¿Cuál es el problema?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': '¿Cuál es el problema?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder': 'Describe el problema',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Guardar',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes':
    '¿Qué tipo de problema detectaste?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Tipo de situación',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Guardar',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle': '¿Qué gana la empresa?',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle':
    'Beneficios',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Guardar',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Campos opcionales',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Revisión completa',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle':
    '¿Cuánto bajaron los costos?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Reducción de costos',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    '¿Cuánto bajaron los costos, aproximadamente?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Reducción mensual de costos',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / mes',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / mes',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Inversión',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle': '¿Cuánto se invirtió?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Inversión',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel': '¿Cuánto se invirtió?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Tiempo ahorrado',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    '¿Cuánto tiempo ahorraste?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Tiempo invertido',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    '¿Cuánto tiempo invertiste?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle': '¿Cómo estimaste el impacto?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle':
    'Impacto estimado',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    'Describe cómo calculaste las consecuencias de este problema y el impacto mayor que se evitó al resolverlo.',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle': '¿Qué gana la empresa?',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle':
    'Beneficios',

  'tovima.containers.QuickActionViewScreen.teskSettings': 'Acerca de',
  'tovima.containers.QuickActionViewScreen.comments': 'Comentarios',
  'tovima.containers.QuickActionViewScreen.share': 'Compartir',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Agregar a un Reto',
  'tovima.containers.QuickActionViewScreen.validate': 'Validar',
  'tovima.containers.QuickActionViewScreen.delete': 'Eliminar',
  'tovima.containers.QuickActionViewScreen.cancel': 'Cancelar',
  'tovima.containers.QuickActionViewScreen.before': 'Antes',
  'tovima.containers.QuickActionViewScreen.after': 'Después',
  'tovima.containers.QuickActionViewScreen.review': 'Revisar',
  'tovima.containers.QuickActionViewScreen.points':
    '{points, plural, one {# punto} other {# puntos}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Corrección',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': '¿Eliminar Corrección?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    '¿Seguro que quieres eliminar esta Corrección?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Hay contenido que todavía no se sube. Los cambios se sincronizarán cuando tengas conexión a internet.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Entendido',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': '¡Bien hecho!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Creamos una Corrección a partir de tu Hallazgo.\n\nRevísala y agrega detalles si quieres.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Entendido',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'No se encontró el Tesk',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage':
    'El Tesk que buscas fue eliminado.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': 'Traduciendo Corrección...',
  'tovima.containers.QuickActionViewScreen.loadingTesk': 'Cargando Corrección...',
  'tovima.containers.QuickActionViewScreen.deletingTesk': 'Eliminando Corrección...',
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': '¿En qué otro lugar?',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Confirma tu ubicación',

  'tovima.containers.ResgisterScreen.header': 'Crear cuenta',
  'tovima.containers.ResgisterScreen.emailLabel': 'Correo electrónico',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Nombre',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Apellido',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Contraseña',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Confirma la contraseña',
  'tovima.containers.ResgisterScreen.loginButton': 'Crear cuenta',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Obligatorio',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'Correo no válido.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'La contraseña es muy corta.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Las contraseñas no coinciden.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Cargando...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications':
    'Quiero recibir notificaciones por correo',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Quiero recibir un reporte semanal',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Acepto los',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'términos de servicio',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",

  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'No se han creado Hallazgos en esta Rutina.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    'Esta Rutina todavía no se ha ejecutado.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Rutina inactiva.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    'Para activarla, entra a la aplicación web.',
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Lista de verificación',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'No se encontró la Rutina',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'La Rutina que buscas fue eliminada.',

  'tovima.containers.Checklist.sliderValueLabel': 'Valor elegido: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'Ninguno',
  'tovima.containers.Checklist.completeRoutineButton': 'Completar Rutina',
  'tovima.containers.Checklist.editResponsesButton': 'Editar respuestas',
  'tovima.containers.Checklist.saveResponsesButton': 'Guardar respuestas',
  'tovima.containers.Checklist.findingAddedMessage': 'Hallazgo creado',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Todavía no hay Hallazgos',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'No hay Hallazgos para mostrar.\nEscribe el tuyo en el cuadro de abajo.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': '¿Qué está pasando?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Lista',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Hallazgos',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Acerca de',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Ejecutada por',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Completar Rutina',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': '¡Bien hecho!',
  'tovima.containers.Profile.ControlScreen.completeModalMessage': 'Completaste esta Rutina',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'No se encontró la Rutina',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage':
    'La Rutina que buscas fue eliminada.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle': '¿Eliminar Rutina?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Esta Rutina y sus Hallazgos se eliminarán de forma permanente. Esta acción no se puede deshacer.',

  'tovima.RoutineExecutionStart.startTitle': 'Iniciar Ejecución',
  'tovima.RoutineExecutionStart.editTitle': 'Editar Ejecución',
  'tovima.RoutineExecutionStart.nameLabel': 'Nombre de la Ejecución',
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Elige un Equipo',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Elige etiquetas',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Sin Equipos',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    'Todavía no hay un Equipo que puedas elegir. Administra tus Equipos en la aplicación web.',
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'No hay coincidencias',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage': 'Intenta buscar con otras palabras.',

  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Sin Rutinas',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Todavía no tienes Rutinas asignadas.',

  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Todavía no hay Rutinas',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Todavía no hay Rutinas para mostrar. Crea una con el botón de abajo.',

  'tovima.containers.RoutinesScreen.title': 'Rutinas',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Asignadas a ti',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'En progreso',

  'tovima.containers.PasswordInput.showPassword': 'Mostrar contraseña',
  'tovima.containers.PasswordInput.hidePassword': 'Ocultar contraseña',

  'tovima.containers.SimilarTesks.status.similarTesks': 'Tesks similares',
  'tovima.containers.SimilarTesks.teskType': 'Idea de Mejora',
  'tovima.containers.SimilarTesks.alertMessage':
    'Encontramos {totalSimilarTesks, plural, one {un Tesk similar} other {# Tesks similares}} al que quieres crear.',
  'tovima.containers.SimilarTesks.closeButton': 'Cerrar',
  'tovima.containers.SimilarTesks.status.notImplemented': 'No implementado',
  'tovima.containers.SimilarTesks.status.failed': 'Aprendizaje',
  'tovima.containers.SimilarTesks.status.learned': 'Aprendizaje',
  'tovima.containers.SimilarTesks.status.implemented': 'Completado',
  'tovima.containers.SimilarTesks.status.completed': 'Completado',
  'tovima.containers.SimilarTesks.status.inProgress': 'En progreso',
  'tovima.containers.SimilarTesks.status.validated': 'Validado',

  'tovima.components.AppUpgradeAlert.title': 'Actualiza tu app',
  'tovima.components.AppUpgradeAlert.message': 'Mejoramos la app para darte la mejor experiencia.',
  'tovima.components.AppUpgradeAlert.button': 'Actualizar ahora',
  'tovima.containers.OutdatedApp.message':
    'Tu trabajo en este dispositivo se guardó con una versión más reciente de la app. Está a salvo y vuelve a aparecer al actualizarla.',

  'tovima.containers.OpenElsewhere.title': 'Ya está abierta en otra pestaña',
  'tovima.containers.OpenElsewhere.message':
    'La app funciona en una sola pestaña a la vez para que no pierdas nada de tu trabajo. Cierra la otra pestaña y se abrirá aquí sola.',

  'tovima.containers.StartupHandler.status.crashTitle': 'Ocurrió un error inesperado',
  'tovima.containers.StartupHandler.status.crashMessage': 'Reinicia para continuar.',
  'tovima.containers.StartupHandler.status.restartButton': 'Reiniciar',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Actualización disponible',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    'Hay una nueva actualización. ¿Quieres instalarla? Ten en cuenta que la app se reiniciará.',
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Instalar',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Más tarde',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    'Hay una nueva actualización que debe instalarse. La app se reiniciará.',
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Continuar',

  'tovima.containers.ImprovementIdeaCard.score': '{score, plural, one {# punto} other {# puntos}}',

  'tovima.containers.QuickActionCard.teskType': 'Corrección',
  'tovima.containers.QuickActionCard.inProgressStatus': 'En progreso',
  'tovima.containers.QuickActionCard.completedStatus': 'Completado',
  'tovima.containers.QuickActionCard.validatedStatus': 'Validado',
  'tovima.containers.QuickActionCard.score': '{score, plural, one {# punto} other {# puntos}}',

  'tovima.containers.CreateMenu.create_new': 'Crear nuevo',
  'tovima.containers.CreateMenu.createQuickAction': 'Corrección',
  'tovima.containers.CreateMenu.createImprovementIdea': 'Idea de Mejora',
  'tovima.containers.CreateMenu.createChallenge': 'Reto',
  'tovima.containers.CreateMenu.createRoutine': 'Rutina',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Validaciones',
  'tovima.containers.UserMenu.routinesOption': 'Rutinas',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Hallazgos',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Mis Equipos',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Configuración',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Ayuda',
  'tovima.containers.UserMenu.logout': 'Cerrar sesión',
  'tovima.containers.UserMenu.loggingOut': 'Cerrando sesión...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': '¿Cerrar sesión?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Todavía hay contenido sin sincronizar. Si sales ahora, se perderá.',
  'tovima.containers.UserMenu.cancel': 'Cancelar',

  'tovima.containers.TagsScreen.area': 'Área',
  'tovima.containers.TagsScreen.mainAction': 'Guardar',
  'tovima.containers.TagsScreen.applyButton': 'Aplicar',
  'tovima.containers.TagsScreen.other': 'Otros',
  'tovima.containers.TagsScreen.sites': 'Sitios',
  'tovima.containers.TagsScreen.product': 'Producto',
  'tovima.containers.TagsScreen.title': 'Etiquetas',

  'tovima.containers.TeamDetailsScreen.editMembers': 'Editar miembros',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Agregar miembros',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Líder',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Miembros del Equipo',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Editar miembros',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'No se encontró el Equipo',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'El Equipo que buscas fue eliminado y su información no está disponible.',
  'tovima.containers.TeamDetailsScreen.team': 'Equipo',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Agregar miembros',
  'tovima.containers.TeamDetailsScreen.save': 'Guardar',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Guardando tu Equipo...',

  'tovima.containers.TeamsListScreen.title': 'Mis Equipos',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Nada por aquí',
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Todavía no hay Equipos para mostrar.',

  'tovima.containers.TeskSettings.challenge': 'Reto',
  'tovima.containers.TeskSettings.location': 'Ubicación',
  'tovima.containers.TeskSettings.name': 'Nombre del Tesk',
  'tovima.containers.TeskSettings.saveAction': 'Guardar',
  'tovima.containers.TeskSettings.tags': 'Etiquetas',
  'tovima.containers.TeskSettings.title': 'Acerca de',
  'tovima.containers.TeskSettings.challengeStarts': 'Inicia {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Cerrado {formattedDate}',
  'tovima.containers.TeskSettings.priority': 'Prioridad',
  'tovima.containers.TeskSettings.priorityLabel': 'Prioridad',
  'tovima.containers.TeskSettings.low': 'Baja',
  'tovima.containers.TeskSettings.medium': 'Media',
  'tovima.containers.TeskSettings.high': 'Alta',
  'tovima.containers.TeskSettings.noPriority': 'Sin prioridad',
  'tovima.containers.TeskSettings.createdOn': 'Creado',
  'tovima.containers.TeskSettings.completedOn': 'Completado',
  'tovima.containers.TeskSettings.validatedBy': 'Validado por',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Validado financieramente por',

  'tovima.containers.TeskSettingsChallenges.mainAction': 'Guardar',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Termina {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.title': 'Retos',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Aquí no hay Retos.',

  'tovima.containers.ValidateTeskScreen.points': '{points, plural, one {# punto} other {# puntos}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Ver Tesk',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Marcar como no implementado',
  'tovima.containers.ValidateTeskScreen.summary': 'Resumen',
  'tovima.containers.ValidateTeskScreen.problem': 'El problema',
  'tovima.containers.ValidateTeskScreen.solution': 'La solución',
  'tovima.containers.ValidateTeskScreen.category': 'Categoría',
  'tovima.containers.ValidateTeskScreen.validate': 'Validar',
  'tovima.containers.ValidateTeskScreen.highlight': 'Resaltado',
  'tovima.containers.ValidateTeskScreen.impacts': 'Impactos',
  'tovima.containers.ValidateTeskScreen.save': 'Guardar',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Reducción mensual de costos',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Ingresos mensuales',
  'tovima.containers.ValidateTeskScreen.investment': 'Inversión',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Validado por {name}',
  'tovima.containers.ValidateTeskScreen.benefits': '¿Cómo estimaste los beneficios?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Beneficios estimados',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion':
    '¿Por qué no se implementó este Tesk?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    'Este Tesk se podrá validar financieramente cuando el Coach valide que la implementación está completa.',
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    'Para validar o resaltar este Tesk, primero asígnale un Coach.',
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Tiempo ahorrado',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': '¿Cuánto tiempo se ahorró?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Tiempo invertido',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': '¿Cuánto tiempo se invirtió?',

  'tovima.containers.UploadMediaScreen.title': 'Agregar fotos',
  'tovima.containers.UploadMediaScreen.description': 'Solo puedes agregar una foto por etapa',

  'tovima.containers.TesksValidationScreen.title': 'Validaciones',
  'tovima.containers.TesksValidationScreen.validated': 'Validado',
  'tovima.containers.TesksValidationScreen.completed': 'Completado',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Ver Tesk',
  'tovima.containers.TesksValidationScreen.validate': 'Validar',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Sin Tesks',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Ningún Tesk coincide con tus filtros de validación.',
  'tovima.containers.TesksValidationScreen.implemented': 'Implementado',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Filtros',
  'tovima.containers.TesksValidationScreen.apply': 'Aplicar',
  'tovima.containers.TesksValidationScreen.teskType': 'Tipo de Tesk',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'Idea de Mejora',
  'tovima.containers.TesksValidationScreen.quickAction': 'Corrección',
  'tovima.containers.TesksValidationScreen.all': 'Todos',
  'tovima.containers.TesksValidationScreen.area': 'Área',
  'tovima.containers.TesksValidationScreen.validation': 'Validación',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Implementación por Validar',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Implementación Validada',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation': 'Finanzas por Validar',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Validado Financieramente',

  'tovima.containers.WelcomeScreen.login': 'Iniciar sesión',
  'tovima.containers.WelcomeScreen.learnMore': 'Más información',
  'tovima.containers.WelcomeScreen.helpButtonMessage': '¿Necesitas ayuda?',
  'tovima.containers.WelcomeScreen.slide1.Title': 'Te damos la bienvenida a Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Creemos que cualquiera puede aportar lo que sabe y crecer; impulsamos todo el potencial creativo de quienes hacen el trabajo.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Aprovecha el potencial',
  'tovima.containers.WelcomeScreen.slide2.Message':
    'Las empresas triunfan o fracasan ahí donde se hace el trabajo. Mendu libera la fuerza de quienes lo hacen.',
  'tovima.containers.WelcomeScreen.slide3.Title': 'Acciones fáciles cada día',
  'tovima.containers.WelcomeScreen.slide3.Message':
    'Con la app de Mendu, fácil de usar, la gente crea, prueba e implementa ideas que mejoran los resultados de la empresa.',

  'tovima.actions.addressFinding.addressFindingError':
    'Hubo un error al atender tu Hallazgo, intenta de nuevo.\n\nDetalles: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Alguien fue más rápido',
  'tovima.actions.addressFinding.fasterMessage': 'Ya se está atendiendo este Hallazgo.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'Lo que hiciste a partir de este Hallazgo está guardado, pero aún no está completo.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Ya se está atendiendo este Hallazgo. Lo que hiciste a partir de él queda como un Tesk tuyo.',

  'tovima.navigation.TabBar.home': 'Inicio',
  'tovima.navigation.TabBar.explorer': 'Explorar',
  'tovima.navigation.TabBar.create': 'Crear',
  'tovima.navigation.TabBar.notifications': 'Notificaciones',
  'tovima.navigation.TabBar.menu': 'Menú',

  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Tesk eliminado',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Parece que alguien de tu organización eliminó esta Corrección.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Tesk eliminado',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Parece que alguien de tu organización eliminó esta Idea de Mejora.',

  'tovima.sagas.queue.timeoutError': 'Tus cambios tardaron demasiado en subirse. Intenta de nuevo.',

  'tovima.sagas.updateAccount.errorTitle': 'Error',
  'tovima.sagas.updateAccount.genericError': 'Algo salió mal, intenta de nuevo.',
  'tovima.sagas.updateProfileImage.errorTitle': 'Error',
  'tovima.sagas.updateProfileImage.imageUploadError': 'Ocurrió un error al subir tu foto.',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Reto eliminado',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Parece que alguien de tu organización eliminó este Reto.',
  'tovima.queue.routineDeletedTitle': 'Rutina eliminada',
  'tovima.queue.routineDeletedMessage':
    'Parece que alguien de tu organización eliminó esta Rutina.',
  'tovima.queue.unsentFindings': 'Estos Hallazgos no se pudieron enviar:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Hallazgo eliminado',
  'tovima.queue.findingDeletedMessage':
    'Parece que alguien de tu organización eliminó este Hallazgo.',

  'tovima.containers.TeskCommentsScreen.title': 'Comentarios',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Nada por aquí...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Todavía no hay comentarios. Escribe el tuyo en el cuadro de abajo.',
  'tovima.containers.TeskCommentsScreen.offlineTitle':
    'Los comentarios aparecerán cuando tengas conexión.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Error',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Hubo un error al cargar los comentarios de este Tesk, intenta de nuevo.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Error',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    'Hubo un error al crear el comentario en este Tesk, intenta de nuevo.',
  'tovima.containers.TeskCommentsScreen.delete': 'Eliminar',
  'tovima.containers.TeskCommentsScreen.cancel': 'Cancelar',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': '¿Eliminar comentario?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    '¿Seguro que quieres eliminar este comentario? Esta acción no se puede deshacer.',

  'tovima.modules.AppState.errorTitle': 'Error',
  'tovima.modules.AppState.fetchErrorMessage': 'Hubo un error al cargar tu Tesk, intenta de nuevo.',
  'tovima.modules.AppState.updateErrorMessage':
    'Hubo un error al actualizar tu Tesk, intenta de nuevo.',
  'tovima.modules.AppState.deleteErrorMessage':
    'Hubo un error al eliminar tu Tesk, intenta de nuevo.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Hubo un error al eliminar tu Reto, intenta de nuevo.\n\nDetalles: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'No se puede eliminar el Reto porque ya tiene Tesks',
  'tovima.modules.AppState.categoriesError':
    'Hubo un error al cargar las categorías, intenta de nuevo.',
  'tovima.modules.AppState.createChallengeError': 'Hubo un error al crear tu Reto',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Hubo un error al eliminar tu comentario, intenta de nuevo.\n\nDetalles: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Hubo un error al actualizar tu Equipo, intenta de nuevo.\n\nDetalles: {details}',

  'tovima.sagas.session.alertTitle': 'Atención',
  'tovima.sagas.session.expiredSession':
    'Tu sesión expiró. Inicia sesión de nuevo o perderás tus Tesks "offline"',

  'tovima.sagas.register.errorTitle': 'Error',
  'tovima.sagas.register.genericError': 'Algo salió mal, intenta de nuevo.',

  'tovima.containers.ShareTeskScreen.title': 'Compartir con',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Nombre o correo',
  'tovima.containers.ShareTeskScreen.send': 'Enviar',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Error',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Hubo un error al compartir este Tesk, intenta de nuevo.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Agrega un comentario',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Elimina el carácter '{invalidCharacter}' para continuar",

  'tovima.sagas.checkAccountStatus.errorTitle': 'Error',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    'Tu correo no está registrado. Contacta al administrador del sistema.',
  'tovima.sagas.loginWithEmail.errorTitle': 'Error',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'Correo o contraseña incorrectos.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Demasiados intentos. Intenta de nuevo en 10 minutos.',
  'tovima.sagas.loginWithEmail.genericError': 'Algo salió mal, intenta de nuevo.',
  'tovima.sagas.loginWithGoogle.errorTitle': 'Error',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'Google Play Services no está disponible en este dispositivo.',
  'tovima.sagas.loginWithGoogle.googleSignInError': 'No se pudo iniciar sesión con Google.',
  'tovima.sagas.loginWithSSOI.errorTitle': 'Error',
  'tovima.sagas.loginWithSSOI.genericError': 'Algo salió mal, intenta de nuevo.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Error',
  'tovima.sagas.loginWithAzure.genericError':
    'Algo salió mal, intenta de nuevo.\n\nDetalles: {details}',

  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Error',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Ocurrió un error al cargar los Tesks por validar, intenta de nuevo.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Aún sin validar',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Las cifras han cambiado entretanto. Revísalas de nuevo antes de validar.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Error',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Ocurrió un error al cambiar esta validación. Intenta de nuevo.',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Error',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Ocurrió un error al cambiar el resaltado de este Tesk.',

  'tovima.services.openSupport.title': 'No disponible',
  'tovima.services.openSupport.message': 'Esta versión de la app no tiene conexión con soporte.',
  'tovima.services.openSupport.connecting': 'Conectando con soporte...',
  'tovima.services.openSupport.unreachable':
    'No se puede contactar con soporte. Puede que la conexión sea débil o que algo la bloquee. Intenta de nuevo más tarde.',
  'tovima.utils.runIfOnline.unavailableTitle': 'No disponible',
  'tovima.utils.runIfOnline.unavailableMessage':
    'Esta acción no está disponible en Modo offline.\nConecta tu teléfono a internet e intenta de nuevo.',
  'tovima.utils.runIfSynced.sendingChanges': 'Subiendo tus cambios...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'No disponible',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Tus datos deben subirse antes de realizar esta acción.\n\nConecta tu teléfono a internet e intenta de nuevo.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage':
    'Tus datos deben subirse antes de realizar esta acción.',

  'tovima.services.leftSignInWindow.title': 'Inicio de sesión interrumpido',
  'tovima.services.leftSignInWindow.message': 'Cierra esta ventana e inicia sesión de nuevo.',
  'tovima.services.signInWindow.title': 'Iniciar sesión',
  'tovima.services.signInWindow.message': 'El inicio de sesión continúa en una ventana nueva.',
  'tovima.services.signInWindow.open': 'Continuar',

  'tovima.sagas.network.alertTitle': 'Atención',
  'tovima.sagas.network.expiredSession': 'Tu sesión expiró, inicia sesión de nuevo.',
  'tovima.sagas.network.okButton': 'OK',
  'tovima.sagas.network.unreachable': 'No se puede conectar con el servidor.',

  'tovima.state.persistence.noRoomTitle': 'Cambios sin guardar',
  'tovima.state.persistence.noRoomMessage':
    'No se pudieron guardar tus últimos cambios en este dispositivo, quizá porque ya no tiene espacio. Libera espacio y mantén la app abierta hasta entonces.',
  'tovima.state.persistence.lossTitle': 'No se pudieron leer los datos guardados',
  'tovima.state.persistence.lossMessage':
    'No se pudo abrir una parte de lo que estaba guardado en este dispositivo. Se apartó, no se borró. Revisa si están tus últimos cambios.',

  'tovima.categories.waste': 'Desperdicio',
  'tovima.categories.quality': 'Calidad',
  'tovima.categories.cost': 'Costo',
  'tovima.categories.efficiency_or_time': 'Eficiencia / Tiempo',
  'tovima.categories.work_environment': 'Ambiente de trabajo',
  'tovima.categories.employee_engagement': 'Compromiso del personal',
  'tovima.categories.health_and_safety': 'Salud y seguridad',
  'tovima.categories.sustainability': 'Sustentabilidad',
  'tovima.categories.customer_service': 'Servicio al cliente',
  'tovima.categories.revenue_and_sales': 'Ingresos y ventas',
  'tovima.categories.new_product': 'Nuevo producto',
  'tovima.categories.other': 'Otro',
  'tovima.categories.security': 'Seguridad',
  'tovima.categories.behavioral_based_safety': 'Seguridad basada en el comportamiento',
  'tovima.situationTypes.5s': '5s',
  'tovima.situationTypes.5s__sort': 'Material innecesario (Clasificar)',
  'tovima.situationTypes.5s__set_in_order': 'Cosas fuera de lugar (Ordenar)',
  'tovima.situationTypes.5s__scrub': 'Espacio sucio (Limpiar)',
  'tovima.situationTypes.5s__standardize': 'No hay estándar (Estandarizar)',
  'tovima.situationTypes.5s__sustain': 'Estándar incumplido (Mantener)',
  'tovima.situationTypes.safety_hazard': 'Riesgo de seguridad',
  'tovima.situationTypes.safety_hazard__minor': 'Riesgo bajo (Menor)',
  'tovima.situationTypes.safety_hazard__normal': 'Riesgo medio (Normal)',
  'tovima.situationTypes.safety_hazard__critical': 'Riesgo alto (Crítico)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action': 'Acción preventiva de seguridad',
  'tovima.situationTypes.equipment_abnormality': 'Anomalía del equipo',
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Falla menor',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Condición básica incumplida',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Lugar de difícil acceso',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Fuente de contaminación',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Defecto de calidad',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Equipo innecesario',
  'tovima.situationTypes.equipment_abnormality__unsafe_place': 'Condición o acto inseguro',
  'tovima.situationTypes.operations': 'Operaciones',
  'tovima.situationTypes.operations__lessons_learned': 'Lecciones aprendidas',
  'tovima.situationTypes.operations__quality_near_miss': 'Casi defecto de calidad',
  'tovima.situationTypes.quality_defects': 'Defectos de calidad',
  'tovima.situationTypes.quality_defects__appearance': 'Apariencia',
  'tovima.situationTypes.quality_defects__function': 'Funcionamiento',
  'tovima.situationTypes.quality_defects__loose': 'Pieza suelta',
  'tovima.situationTypes.quality_defects__missing': 'Pieza faltante',
  'tovima.situationTypes.quality_defects__mutilation': 'Pieza dañada',
  'tovima.situationTypes.quality_defects__noise': 'Ruido',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Asiento incorrecto',
  'tovima.situationTypes.quality_defects__wrong_part': 'Pieza incorrecta',
  'tovima.routineDefinitionTypes.5s_audit': 'Auditoría 5s',
  'tovima.routineDefinitionTypes.maintenance': 'Mantenimiento',
  'tovima.routineDefinitionTypes.gemba': 'Gemba',
  'tovima.routineDefinitionTypes.quality_control': 'Control de calidad',
  'tovima.routineDefinitionTypes.communication': 'Comunicación',
  'tovima.routineDefinitionFrequencies.daily': 'Diaria',
  'tovima.routineDefinitionFrequencies.weekly': 'Semanal',
  'tovima.routineDefinitionFrequencies.monthly': 'Mensual',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Rutinas anteriores',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'En esta sección encontrarás todas las Rutinas y Hallazgos de marzo a junio de 2021, durante la versión Alpha de Rutinas Operativas.\n\nSi tienes preguntas, contáctanos.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',
  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.shared.apply': 'Aplicar',
  'tovima.shared.assignees': 'Responsables',
  'tovima.shared.cancel': 'Cancelar',
  'tovima.shared.categories': 'Categorías',
  'tovima.shared.close': 'Cerrar',
  'tovima.shared.description': 'Descripción',
  'tovima.shared.delete': 'Eliminar',
  'tovima.shared.edit': 'Editar',
  'tovima.shared.error': 'Error',
  'tovima.shared.evidence': 'Evidencia',
  'tovima.shared.location': 'Ubicación',
  'tovima.shared.next': 'Siguiente',
  'tovima.shared.notes': 'Notas',
  'tovima.shared.save': 'Guardar',
  'tovima.shared.search': 'Buscar',
  'tovima.shared.start': 'Iniciar',
  'tovima.shared.tags': 'Etiquetas',
  'tovima.shared.team': 'Equipo',
  'tovima.shared.translate': 'Traducir',
  'tovima.shared.translated': 'Ver idioma original',
  'tovima.sagas.translations.errorMessage': 'Hubo un error al traducir el texto, intenta de nuevo.',
  'tovima.shared.translatingComment': 'Traduciendo comentario',
  'tovima.shared.loadingComment': 'Cargando comentario...',
  'tovima.shared.languages.en': 'inglés',
  'tovima.shared.languages.es': 'español',
  'tovima.shared.languages.de': 'alemán',
  'tovima.shared.languages.fr': 'francés',
  'tovima.shared.languages.it': 'italiano',
  'tovima.shared.languages.ja': 'japonés',
  'tovima.shared.languages.ko': 'coreano',
  'tovima.shared.languages.pt': 'portugués',
  'tovima.shared.languages.ru': 'ruso',
  'tovima.shared.languages.tr': 'turco',
  'tovima.shared.languages.uk': 'ucraniano',
  'tovima.shared.languages.ar': 'árabe',
  'tovima.shared.languages.eu': 'euskera',
  'tovima.shared.languages.la': 'latín',
  'tovima.shared.languages.af': 'afrikáans',
  'tovima.shared.languages.bg': 'búlgaro',
  'tovima.shared.languages.ca': 'catalán',
  'tovima.shared.languages.cs': 'checo',
  'tovima.shared.languages.cy': 'galés',
  'tovima.shared.languages.da': 'danés',
  'tovima.shared.languages.el': 'griego',
  'tovima.shared.languages.et': 'estonio',
  'tovima.shared.languages.fa': 'persa',
  'tovima.shared.languages.fi': 'finés',
  'tovima.shared.languages.he': 'hebreo',
  'tovima.shared.languages.hr': 'croata',
  'tovima.shared.languages.hu': 'húngaro',
  'tovima.shared.languages.id': 'indonesio',
  'tovima.shared.languages.is': 'islandés',
  'tovima.shared.languages.km': 'Khmer',
  'tovima.shared.languages.lt': 'lituano',
  'tovima.shared.languages.lv': 'letón',
  'tovima.shared.languages.mn': 'mongol',
  'tovima.shared.languages.nb': 'noruego',
  'tovima.shared.languages.nl': 'neerlandés',
  'tovima.shared.languages.nn': 'noruego',
  'tovima.shared.languages.pl': 'polaco',
  'tovima.shared.languages.ro': 'rumano',
  'tovima.shared.languages.sk': 'eslovaco',
  'tovima.shared.languages.sl': 'esloveno',
  'tovima.shared.languages.sr': 'serbio',
  'tovima.shared.languages.sv': 'sueco',
  'tovima.shared.languages.th': 'tailandés',
  'tovima.shared.languages.vi': 'vietnamita',
  'tovima.shared.languages.zh': 'chino',
  'tovima.shared.teskTypes.quickAction': 'Corrección',
  'tovima.shared.teskTypes.improvementIdea': 'Idea de Mejora',
  'tovima.shared.routines.address': 'Atender',
  'tovima.shared.routines.assignedToYou': 'Asignado a ti',
  'tovima.shared.routines.findingDueDate': 'Vence: {formattedDate}',
  'tovima.shared.routines.findings': 'Hallazgos',
  'tovima.shared.routines.executions': 'Ejecuciones',
  'tovima.shared.routines.noDueDate': 'Sin fecha de vencimiento',
  'tovima.shared.routines.notAssigned': 'Sin asignar',
  'tovima.shared.routines.noFindings': 'Sin Hallazgos',
  'tovima.shared.routines.noExecutions': 'Sin Ejecuciones',
  'tovima.shared.routines.totalCompletedFindings':
    '{totalCompletedFindings} de {totalFindings} Hallazgos resueltos',
  'tovima.shared.status.completed': 'Completado',
  'tovima.shared.status.failed': 'Aprendizaje',
  'tovima.shared.status.implemented': 'Completado',
  'tovima.shared.status.inProgress': 'En progreso',
  'tovima.shared.status.learned': 'Aprendizaje',
  'tovima.shared.status.notImplemented': 'No implementado',
  'tovima.shared.status.unknown': 'Estado desconocido',
  'tovima.shared.status.validated': 'Validado',
  'tovima.shared.timeUnits.weeks':
    '{value, select, null{weeks} other{{value, plural, one{1 week} other{# weeks}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{days} other{{value, plural, one{1 day} other{# days}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{hours} other{{value, plural, one{1 hour} other{# hours}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{minutes} other{{value, plural, one{1 minute} other{# minutes}}}}{isMonthly, select, true{/month} false{}}',
});
