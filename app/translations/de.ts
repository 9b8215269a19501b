import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({
  'tovima.shared.apply': 'Anwenden',
  'tovima.shared.assignees': 'Zuständige',
  'tovima.shared.cancel': 'Abbrechen',
  'tovima.shared.categories': 'Kategorien',
  'tovima.shared.close': 'Schließen',
  'tovima.shared.description': 'Beschreibung',
  'tovima.shared.delete': 'Löschen',
  'tovima.shared.edit': 'Bearbeiten',
  'tovima.shared.error': 'Fehler',
  'tovima.shared.evidence': 'Nachweise',
  'tovima.shared.location': 'Standort',
  'tovima.shared.next': 'Weiter',
  'tovima.shared.notes': 'Notizen',
  'tovima.shared.save': 'Speichern',
  'tovima.shared.search': 'Suchen',
  'tovima.shared.start': 'Starten',
  'tovima.shared.tags': 'Schlagwörter',
  'tovima.shared.team': 'Team',
  'tovima.shared.translate': 'Übersetzen',
  'tovima.shared.translated': 'In Originalsprache anzeigen',
  'tovima.sagas.translations.errorMessage':
    'Der Text konnte nicht übersetzt werden. Bitte versuchen Sie es erneut.',
  'tovima.shared.translatingComment': 'Kommentar wird übersetzt',
  'tovima.shared.loadingComment': 'Kommentar wird geladen...',

  'tovima.shared.languages.en': 'Englisch',
  'tovima.shared.languages.es': 'Spanisch',
  'tovima.shared.languages.de': 'Deutsch',
  'tovima.shared.languages.fr': 'Französisch',
  'tovima.shared.languages.it': 'Italienisch',
  'tovima.shared.languages.ja': 'Japanisch',
  'tovima.shared.languages.ko': 'Koreanisch',
  'tovima.shared.languages.pt': 'Portugiesisch',
  'tovima.shared.languages.ru': 'Russisch',
  'tovima.shared.languages.tr': 'Türkisch',
  'tovima.shared.languages.uk': 'Ukrainisch',
  'tovima.shared.languages.ar': 'Arabisch',
  'tovima.shared.languages.eu': 'Baskisch',
  'tovima.shared.languages.la': 'Latein',
  'tovima.shared.languages.af': 'Afrikaans',
  'tovima.shared.languages.bg': 'Bulgarisch',
  'tovima.shared.languages.ca': 'Katalanisch',
  'tovima.shared.languages.cs': 'Tschechisch',
  'tovima.shared.languages.cy': 'Walisisch',
  'tovima.shared.languages.da': 'Dänisch',
  'tovima.shared.languages.el': 'Griechisch',
  'tovima.shared.languages.et': 'Estnisch',
  'tovima.shared.languages.fa': 'Persisch',
  'tovima.shared.languages.fi': 'Finnisch',
  'tovima.shared.languages.he': 'Hebräisch',
  'tovima.shared.languages.hr': 'Kroatisch',
  'tovima.shared.languages.hu': 'Ungarisch',
  'tovima.shared.languages.id': 'Indonesisch',
  'tovima.shared.languages.km': 'Khmer',
  'tovima.shared.languages.lt': 'Litauisch',
  'tovima.shared.languages.lv': 'Lettisch',
  'tovima.shared.languages.mn': 'Mongolisch',
  'tovima.shared.languages.nb': 'Norwegisch',
  'tovima.shared.languages.nl': 'Niederländisch',
  'tovima.shared.languages.nn': 'Norwegisch',
  'tovima.shared.languages.pl': 'Polnisch',
  'tovima.shared.languages.ro': 'Rumänisch',
  'tovima.shared.languages.sk': 'Slowakisch',
  'tovima.shared.languages.sl': 'Slowenisch',
  'tovima.shared.languages.sr': 'Serbisch',
  'tovima.shared.languages.sv': 'Schwedisch',
  'tovima.shared.languages.th': 'Thailändisch',
  'tovima.shared.languages.vi': 'Vietnamesisch',
  'tovima.shared.languages.zh': 'Chinesisch',
  'tovima.shared.languages.is': 'Isländisch',

  'tovima.shared.teskTypes.quickAction': 'Blitz Tesk',
  'tovima.shared.teskTypes.improvementIdea': 'Verbesserungsidee',

  'tovima.shared.routines.address': 'Beheben',
  'tovima.shared.routines.assignedToYou': 'Ihnen zugewiesen',
  'tovima.shared.routines.findingDueDate': 'Fällig: {formattedDate}',
  'tovima.shared.routines.findings': 'Befunde',
  'tovima.shared.routines.executions': 'Durchläufe',
  'tovima.shared.routines.noDueDate': 'Ohne Fälligkeitsdatum',
  'tovima.shared.routines.notAssigned': 'Nicht zugewiesen',
  'tovima.shared.routines.noFindings': 'Keine Befunde',
  'tovima.shared.routines.noExecutions': 'Keine Durchläufe',
  'tovima.shared.routines.totalCompletedFindings':
    '{totalCompletedFindings} von {totalFindings} Befunden behoben',

  'tovima.shared.status.completed': 'Abgeschlossen',
  'tovima.shared.status.failed': 'Gelernt',
  'tovima.shared.status.implemented': 'Abgeschlossen',
  'tovima.shared.status.inProgress': 'in Bearbeitung',
  'tovima.shared.status.learned': 'Gelernt',
  'tovima.shared.status.notImplemented': 'Nicht umgesetzt',
  'tovima.shared.status.unknown': 'Status unbekannt',
  'tovima.shared.status.validated': 'Validiert',

  'tovima.shared.timeUnits.weeks':
    '{value, select, null{weeks} other{{value, plural, one{1 week} other{# weeks}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.days':
    '{value, select, null{days} other{{value, plural, one{1 day} other{# days}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.hours':
    '{value, select, null{hours} other{{value, plural, one{1 hour} other{# hours}}}}{isMonthly, select, true{/month} false{}}',
  'tovima.shared.timeUnits.minutes':
    '{value, select, null{minutes} other{{value, plural, one{1 minute} other{# minutes}}}}{isMonthly, select, true{/month} false{}}',

  'tovima.categories.waste': 'Verschwendung',
  'tovima.categories.quality': 'Qualität',
  'tovima.categories.cost': 'Kosten',
  'tovima.categories.efficiency_or_time': 'Effizienz / Zeit',
  'tovima.categories.work_environment': 'Arbeitsumgebung',
  'tovima.categories.employee_engagement': 'Mitarbeiterengagement',
  'tovima.categories.health_and_safety': 'Gesundheit und Sicherheit',
  'tovima.categories.sustainability': 'Nachhaltigkeit',
  'tovima.categories.customer_service': 'Kundenservice',
  'tovima.categories.revenue_and_sales': 'Umsatz und Vertrieb',
  'tovima.categories.new_product': 'Neues Produkt',
  'tovima.categories.other': 'Andere',
  'tovima.categories.security': 'Schutz und Sicherheit',
  'tovima.categories.behavioral_based_safety': 'Verhaltensorientierte Arbeitssicherheit',

  'tovima.situationTypes.5s': '5s',
  'tovima.situationTypes.5s__sort': 'Unnötiges Material (Sortieren)',
  'tovima.situationTypes.5s__set_in_order': 'Dinge am falschen Platz (Systematisieren)',
  'tovima.situationTypes.5s__scrub': 'Unsauberer Bereich (Säubern)',
  'tovima.situationTypes.5s__standardize': 'Kein Standard vorhanden (Standardisieren)',
  'tovima.situationTypes.5s__sustain': 'Standard nicht eingehalten (Selbstdisziplin)',
  'tovima.situationTypes.safety_hazard': 'Sicherheitsrisiko',
  'tovima.situationTypes.safety_hazard__minor': 'Geringes Risiko (Leicht)',
  'tovima.situationTypes.safety_hazard__normal': 'Mittleres Risiko (Normal)',
  'tovima.situationTypes.safety_hazard__critical': 'Hohes Risiko (Kritisch)',
  'tovima.situationTypes.safety_hazard__safety_preventive_action':
    'Vorbeugende Sicherheitsmaßnahme',
  'tovima.situationTypes.equipment_abnormality': 'Anlagenauffälligkeit',
  'tovima.situationTypes.equipment_abnormality__minor_flaw': 'Kleiner Mangel',
  'tovima.situationTypes.equipment_abnormality__unfulfilled_basic_condition':
    'Grundbedingung nicht erfüllt',
  'tovima.situationTypes.equipment_abnormality__inaccessible_place': 'Unzugängliche Stelle',
  'tovima.situationTypes.equipment_abnormality__contamination_source': 'Verschmutzungsquelle',
  'tovima.situationTypes.equipment_abnormality__quality_defect': 'Qualitätsmangel',
  'tovima.situationTypes.equipment_abnormality__unnecessary_equipment': 'Unnötige Ausrüstung',
  'tovima.situationTypes.equipment_abnormality__unsafe_place':
    'Unsicherer Zustand oder unsicheres Verhalten',
  'tovima.situationTypes.operations': 'Betrieb',
  'tovima.situationTypes.operations__lessons_learned': 'Gewonnene Erkenntnisse',
  'tovima.situationTypes.operations__quality_near_miss': 'Beinahe-Qualitätsfehler',
  'tovima.situationTypes.quality_defects': 'Qualitätsmängel',
  'tovima.situationTypes.quality_defects__appearance': 'Aussehen',
  'tovima.situationTypes.quality_defects__function': 'Funktion',
  'tovima.situationTypes.quality_defects__loose': 'Lose',
  'tovima.situationTypes.quality_defects__missing': 'Fehlt',
  'tovima.situationTypes.quality_defects__mutilation': 'Beschädigung',
  'tovima.situationTypes.quality_defects__noise': 'Geräusch',
  'tovima.situationTypes.quality_defects__wrong_option_seat': 'Falsche Sitzausführung',
  'tovima.situationTypes.quality_defects__wrong_part': 'Falsches Teil',

  'tovima.routineDefinitionTypes.5s_audit': '5s Audit',
  'tovima.routineDefinitionTypes.maintenance': 'Wartung',
  'tovima.routineDefinitionTypes.gemba': 'Gemba',
  'tovima.routineDefinitionTypes.quality_control': 'Qualitätskontrolle',
  'tovima.routineDefinitionTypes.communication': 'Kommunikation',

  'tovima.routineDefinitionFrequencies.daily': 'Täglich',
  'tovima.routineDefinitionFrequencies.weekly': 'Wöchentlich',
  'tovima.routineDefinitionFrequencies.monthly': 'Monatlich',

  'tovima.routineDefinitions.LegacyRoutine.name': 'Frühere Routinen',
  'tovima.routineDefinitions.LegacyRoutine.description':
    'Hier finden Sie alle Routinen, die zwischen März und Juni 2021 während der Alpha-Version der operativen Routinen ausgeführt wurden, mit ihren Befunden.\n\nBei Fragen wenden Sie sich bitte an uns.',

  'tovima.urls.termsOfService.termsOfServiceURL': '{website}/terms-of-service/',

  'tovima.urls.privacyPolicy.privacyPolicyURL': '{website}/privacy-policy',

  'tovima.services.openSupport.title': 'Nicht verfügbar',
  'tovima.services.openSupport.message': 'Diese Version der App hat keine Verbindung zum Support.',
  'tovima.services.openSupport.connecting': 'Verbindung zum Support wird hergestellt...',
  'tovima.services.openSupport.unreachable':
    'Der Support ist nicht erreichbar. Vielleicht ist die Verbindung schwach, oder etwas blockiert ihn. Bitte versuchen Sie es später erneut.',
  'tovima.utils.runIfOnline.unavailableTitle': 'Nicht verfügbar',
  'tovima.utils.runIfOnline.unavailableMessage':
    'Das geht im Offline-Modus nicht.\nBitte verbinden Sie Ihr Telefon mit dem Internet und versuchen Sie es erneut.',

  'tovima.utils.runIfSynced.sendingChanges': 'Ihre Änderungen werden hochgeladen...',
  'tovima.utils.runIfSynced.notSyncedTitle': 'Nicht verfügbar',
  'tovima.utils.runIfSynced.notSyncedMessage':
    'Ihre Daten müssen zuerst hochgeladen werden.\n\nBitte verbinden Sie Ihr Telefon mit dem Internet und versuchen Sie es erneut.',
  'tovima.utils.runIfSynced.notSyncedOnlineMessage': 'Ihre Daten müssen zuerst hochgeladen werden.',

  'tovima.actions.addressFinding.addressFindingError':
    'Beim Beheben Ihres Befunds ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.\n\nDetails: {details}',
  'tovima.actions.addressFinding.fasterTitle': 'Jemand war schneller',
  'tovima.actions.addressFinding.fasterMessage': 'Um diesen Befund kümmert sich schon jemand.',
  'tovima.actions.addressFinding.unfinishedMessage':
    'Was Sie aus diesem Befund gemacht haben, ist gespeichert, aber noch nicht vollständig.',
  'tovima.actions.addressFinding.ownTeskMessage':
    'Um diesen Befund kümmert sich schon jemand. Was Sie daraus gemacht haben, bleibt als Ihre eigene Tesk erhalten.',

  'tovima.services.leftSignInWindow.title': 'Anmeldung unterbrochen',
  'tovima.services.leftSignInWindow.message':
    'Schließen Sie dieses Fenster und melden Sie sich noch einmal an.',
  'tovima.services.signInWindow.title': 'Anmelden',
  'tovima.services.signInWindow.message': 'Die Anmeldung geht in einem neuen Fenster weiter.',
  'tovima.services.signInWindow.open': 'Weiter',

  'tovima.sagas.network.alertTitle': 'Achtung',
  'tovima.sagas.network.expiredSession':
    'Ihre Sitzung ist abgelaufen. Bitte melden Sie sich erneut an.',
  'tovima.sagas.network.okButton': 'OK',
  'tovima.sagas.network.unreachable': 'Der Server ist nicht erreichbar.',

  'tovima.state.persistence.noRoomTitle': 'Änderungen nicht gespeichert',
  'tovima.state.persistence.noRoomMessage':
    'Ihre letzten Änderungen konnten auf diesem Gerät nicht gespeichert werden, wahrscheinlich ist der Speicher voll. Bitte schaffen Sie Platz und lassen Sie die App bis dahin geöffnet.',
  'tovima.state.persistence.lossTitle': 'Gespeicherte Daten nicht lesbar',
  'tovima.state.persistence.lossMessage':
    'Einige auf diesem Gerät gespeicherte Daten konnten nicht gelesen werden. Sie wurden nicht gelöscht, nur beiseitegelegt. Bitte prüfen Sie, ob Ihre letzten Änderungen da sind.',
  'tovima.sagas.queue.timeoutError':
    'Das Hochladen Ihrer Änderungen hat zu lange gedauert. Bitte versuchen Sie es erneut.',

  'tovima.sagas.checkAccountStatus.errorTitle': 'Fehler',
  'tovima.sagas.checkAccountStatus.notRegisteredUser':
    'Ihre E-Mail-Adresse ist nicht registriert. Bitte wenden Sie sich an Ihre Systemverwaltung.',
  'tovima.sagas.checkAccountStatus.genericError':
    'Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.',

  'tovima.sagas.loginWithEmail.errorTitle': 'Fehler',
  'tovima.sagas.loginWithEmail.invalidPasswordError': 'Passwort oder E-Mail-Adresse ist falsch.',
  'tovima.sagas.loginWithEmail.tooManyAttemptsError':
    'Zu viele Versuche. Bitte versuchen Sie es in 10 Minuten erneut.',
  'tovima.sagas.loginWithEmail.genericError':
    'Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.',

  'tovima.sagas.loginWithGoogle.errorTitle': 'Fehler',
  'tovima.sagas.loginWithGoogle.googlePlayServicesUnavailable':
    'Die Google Play-Dienste sind auf diesem Gerät nicht verfügbar.',
  'tovima.sagas.loginWithGoogle.googleSignInError':
    'Die Anmeldung mit Google wurde nicht abgeschlossen.',

  'tovima.sagas.loginWithAzure.errorTitle': 'Fehler',
  'tovima.sagas.loginWithAzure.genericError':
    'Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.',

  'tovima.sagas.loginWithSSOI.errorTitle': 'Fehler',
  'tovima.sagas.loginWithSSOI.genericError':
    'Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.',

  'tovima.sagas.register.errorTitle': 'Fehler',
  'tovima.sagas.register.genericError': 'Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.',

  'tovima.sagas.session.alertTitle': 'Achtung',
  'tovima.sagas.session.expiredSession':
    'Ihre Sitzung ist abgelaufen. Bitte melden Sie sich erneut an, sonst gehen Ihre "offline" erstellten Tesks verloren.',

  'tovima.sagas.updateAccount.errorTitle': 'Fehler',
  'tovima.sagas.updateAccount.genericError':
    'Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.',

  'tovima.sagas.updateProfileImage.errorTitle': 'Fehler',
  'tovima.sagas.updateProfileImage.imageUploadError': 'Ihr Foto konnte nicht hochgeladen werden.',

  'tovima.containers.OpenElsewhere.title': 'Schon in einem anderen Tab geöffnet',
  'tovima.containers.OpenElsewhere.message':
    'Die App läuft immer nur in einem Tab, damit nichts von Ihrer Arbeit verloren geht. Schließen Sie den anderen, dann öffnet sie sich hier von selbst.',

  'tovima.containers.StartupHandler.status.crashTitle': 'Ein unerwarteter Fehler ist aufgetreten',
  'tovima.containers.StartupHandler.status.crashMessage':
    'Bitte starten Sie die App neu, um fortzufahren.',
  'tovima.containers.StartupHandler.status.restartButton': 'Neu starten',
  'tovima.containers.StartupHandler.status.otaUpdateTitle': 'Update verfügbar',
  'tovima.containers.StartupHandler.status.otaOptionalUpdateMessage':
    'Ein neues Update ist verfügbar. Möchten Sie es installieren? Die App wird dabei neu gestartet.',
  'tovima.containers.StartupHandler.status.otaOptionalInstallButtonLabel': 'Installieren',
  'tovima.containers.StartupHandler.status.otaOptionalIgnoreButtonLabel': 'Später fragen',
  'tovima.containers.StartupHandler.status.otaMandatoryUpdateMessage':
    'Ein neues Update ist verfügbar und muss installiert werden. Die App wird dabei neu gestartet.',
  'tovima.containers.StartupHandler.status.otaMandatoryContinueButtonLabel': 'Weiter',

  'tovima.components.AppUpgradeAlert.title': 'Aktualisieren Sie Ihre App',
  'tovima.components.AppUpgradeAlert.message': 'Wir haben die App weiter für Sie verbessert.',
  'tovima.components.AppUpgradeAlert.button': 'Jetzt aktualisieren',
  'tovima.containers.OutdatedApp.message':
    'Ihre Arbeit auf diesem Gerät wurde mit einer neueren Version der App gespeichert. Sie ist sicher und nach der Aktualisierung wieder da.',

  'tovima.containers.ConnectivityIndicator.offlineTitle': 'Offline-Modus',

  'tovima.components.DatePicker.doneLabel': 'Fertig',
  'tovima.components.DueDatePicker.clear': 'Fälligkeitsdatum löschen',
  'tovima.components.DueDatePicker.dueDate': 'Fälligkeitsdatum',
  'tovima.components.DueDatePicker.expirationTime': 'Uhrzeit',
  'tovima.components.PhotoEditor.black': 'Schwarz',
  'tovima.components.PhotoEditor.blue': 'Blau',
  'tovima.components.PhotoEditor.done': 'Fertig',
  'tovima.components.PhotoEditor.draw': 'Zeichnen',
  'tovima.components.PhotoEditor.freeShape': 'Frei',
  'tovima.components.PhotoEditor.mirror': 'Spiegeln',
  'tovima.components.PhotoEditor.red': 'Rot',
  'tovima.components.PhotoEditor.reset': 'Zurücksetzen',
  'tovima.components.PhotoEditor.turn': 'Drehen',
  'tovima.components.PhotoEditor.undo': 'Rückgängig',
  'tovima.components.PhotoEditor.white': 'Weiß',
  'tovima.components.PhotoEditor.yellow': 'Gelb',
  'tovima.components.Picker.doneLabel': 'Fertig',
  'tovima.components.Picker.placeholder': 'Option auswählen...',
  'tovima.components.RefreshButton.refresh': 'Aktualisieren',
  'tovima.components.ItemHeader.menu': 'Menü',
  'tovima.components.NotLoaded.title': 'Das konnte nicht geladen werden',
  'tovima.components.NotLoaded.offline':
    'Bitte verbinden Sie Ihr Telefon mit dem Internet und versuchen Sie es erneut.',
  'tovima.components.NotLoaded.retry': 'Erneut versuchen',
  'tovima.components.TeskOfflineState.title': 'Tesk-Inhalt kann nicht geladen werden',
  'tovima.components.TeskOfflineState.message':
    'Die Verbindung ist schwach oder fehlt.\nBitte versuchen Sie es später erneut.',
  'tovima.components.TranslatedContentIndicator.translatedTitle':
    'Übersetzt, im Original auf {language}',
  'tovima.components.EditTextProperty.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",
  'tovima.components.EditTeskStepProperty.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",
  'tovima.components.EditTeskStepProperty.matMatches': '+9',
  'tovima.components.EditTeskStepProperty.addImage': 'Foto hinzufügen',
  'tovima.components.EditTeskStepProperty.similarItems':
    '{totalMatches, plural, one {Eine ähnliche Verbesserungsidee} other {# ähnliche Verbesserungsideen}}',
  'tovima.components.TeskFeedCard.like': 'Gefällt mir, {total}',
  'tovima.components.TeskFeedCard.comments': 'Kommentare, {total}',
  'tovima.components.TeskFeedCard.share': 'Teilen, {total}',

  'tovima.components.SearchBar.clear': 'Suche löschen',
  'tovima.components.SearchBar.filters': 'Filter',

  'tovima.components.OfflineInfo.title': 'Offline-Modus',
  'tovima.components.OfflineInfo.message':
    'Die Internetverbindung ist langsam oder fehlt. Einige Bereiche sind deaktiviert oder nur eingeschränkt nutzbar.\n\nSie können aber weiterhin Tesks erstellen und bereits geladene Inhalte ansehen.\n\nNeue Inhalte werden auf Ihrem Gerät gespeichert und sind gekennzeichnet, solange sie noch nicht mit unseren Servern synchronisiert sind.',

  'tovima.containers.RoutinesScreen.title': 'Routinen',
  'tovima.containers.RoutinesScreen.routinesAssignedTabTitle': 'Ihnen zugewiesen',
  'tovima.containers.RoutinesScreen.routinesInProgressTabTitle': 'Im Gange',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateTitle': 'Keine Routinen',
  'tovima.containers.RoutineDefinitionListScreen.emptyStateMessage':
    'Ihnen wurden noch keine Routinen zugewiesen.',
  'tovima.containers.RoutineListScreen.emptyStateTitle': 'Noch keine Routinen',
  'tovima.containers.RoutineListScreen.emptyStateMessage':
    'Es gibt noch keine Routinen. Unten können Sie eine neue erstellen.',
  'tovima.components.RoutineItem.creationDateLabel': 'Begonnen: {humanizedDate}',
  'tovima.components.RoutineItem.completionDateLabel': 'Abgeschlossen: {humanizedDate}',
  'tovima.components.RoutineItem.noTypeLabel': 'Ohne Typ',
  'tovima.containers.RoutineDefinitionScreen.findingsEmptyStateMessage':
    'Für diese Routine wurden keine Befunde erstellt.',
  'tovima.containers.RoutineDefinitionScreen.executionsEmptyStateMessage':
    'Diese Routine wurde noch nicht ausgeführt.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineTitle': 'Inaktive Routine.',
  'tovima.containers.RoutineDefinitionScreen.inactiveRoutineMessage':
    'Sie können sie in der Web-App aktivieren.',
  'tovima.containers.RoutineDefinitionScreen.checklistTitle': 'Checkliste',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineTitle': 'Keine Routine',
  'tovima.containers.RoutineDefinitionScreen.notFoundRoutineMessage':
    'Die gesuchte Routine wurde entfernt.',
  'tovima.RoutineExecutionStart.startTitle': 'Routine starten',
  'tovima.RoutineExecutionStart.editTitle': 'Durchlauf bearbeiten',
  'tovima.RoutineExecutionStart.nameLabel': 'Name des Durchlaufs',
  'tovima.RoutineExecutionStart.teamSelectTitle': 'Team auswählen',
  'tovima.RoutineExecutionStart.tagsSelectTitle': 'Schlagwörter',
  'tovima.RoutineExecutionStart.teamsEmptyStateTitle': 'Keine Teams',
  'tovima.RoutineExecutionStart.teamsEmptyStateMessage':
    'Es gibt noch kein Team, das Sie auswählen können. Ihre Teams verwalten Sie in der Web-App.',
  'tovima.RoutineExecutionStart.teamsEmptySearchTitle': 'Leider nichts gefunden',
  'tovima.RoutineExecutionStart.teamsEmptySearchMessage':
    'Versuchen Sie es mit anderen Suchbegriffen.',
  'tovima.containers.TeamListScreen.TeamListItem.leader': 'Leitung',
  'tovima.containers.TeamListScreen.TeamListItem.members':
    '{number, plural, one {one member} other {# members}}',
  'tovima.containers.TeamsListScreen.title': 'Meine Teams',
  'tovima.containers.TeamsListScreen.emptyStateTitle': 'Hier gibt es nichts zu sehen',
  'tovima.containers.TeamsListScreen.emptyStateMessage': 'Es gibt noch keine Teams.',
  'tovima.containers.TeamDetailsScreen.editMembers': 'Mitglieder bearbeiten',
  'tovima.containers.TeamDetailsScreen.addMembers': 'Mitglieder hinzufügen',
  'tovima.containers.TeamDetailsScreen.teamLeader': 'Leitung',
  'tovima.containers.TeamDetailsScreen.teamMembers': 'Teammitglieder',
  'tovima.containers.TeamDetailsScreen.editTeamMembers': 'Teammitglieder',
  'tovima.containers.TeamDetailsScreen.teamNotFoundTitle': 'Team nicht gefunden.',
  'tovima.containers.TeamDetailsScreen.teamNotFoundMessage':
    'Das gesuchte Team wurde entfernt, und seine Angaben sind nicht verfügbar.',
  'tovima.containers.TeamDetailsScreen.addTeam': 'Teammitglieder hinzufügen',
  'tovima.containers.TeamDetailsScreen.save': 'Speichern',
  'tovima.containers.TeamDetailsScreen.savingTeam': 'Ihr Team wird gespeichert...',
  'tovima.containers.TeamDetailsScreen.team': 'Team',

  'tovima.containers.MainScreen.routineCardTitle': 'Routinen',
  'tovima.containers.MainScreen.routineCardMessage':
    'Auf die Plätze, fertig, los! Finden Sie mit einer Routine, was besser geht.',
  'tovima.containers.MainScreen.routineCardAction': 'Zu den Routinen',
  'tovima.containers.MainScreen.improvementIdea': 'Verbesserungsidee',
  'tovima.containers.MainScreen.quickAction': 'Blitz Tesk',
  'tovima.containers.MainScreen.challenge': 'Herausforderung',
  'tovima.containers.MainScreen.quickActionEmptyState':
    'Sehen Sie sich um: Ist etwas nicht an seinem Platz? Gibt es ein Sicherheitsrisiko? Beheben wir es!',
  'tovima.containers.MainScreen.improvementIdeaEmptyState':
    'Haben Sie eine Lösung, die Ihre Arbeit vereinfacht oder verbessert? 1 % Verbesserung beginnt hier!',
  'tovima.containers.MainScreen.challengeEmptyState':
    'Sie sind es leid, immer wieder dasselbe Problem zu sehen? Laden Sie Ihr Team ein, eine Lösung zu finden!',
  'tovima.containers.MainScreen.validateIdeas': 'Ideen bestätigen',
  'tovima.containers.MainScreen.validateIdeasDescription':
    'Warten Ideen auf Ihre Bestätigung? Sehen Sie nach!',
  'tovima.containers.MainScreen.goToValidations': 'Zu den Validierungen',
  'tovima.containers.MainScreen.create': 'Erstellen',
  'tovima.containers.MainScreen.activeChallenges': 'Aktive Herausforderungen',
  'tovima.containers.MainScreen.ideasInProgress': 'Tesks in Bearbeitung',
  'tovima.containers.MainScreen.myTeamsInProgressTesks': 'Tesks meiner Teams in Bearbeitung',
  'tovima.containers.MainScreen.offlineTesks': 'Offline Tesks',
  'tovima.containers.MainScreen.findingsToAddress': 'Zu behebende Befunde',
  'tovima.containers.MainScreen.seeAll': 'Alle anzeigen',
  'tovima.containers.MainScreen.ends': 'endet',
  'tovima.containers.MainScreen.hello': 'Hallo, {name}!',
  'tovima.containers.MainScreen.welcomeBack': 'Willkommen zurück!',
  'tovima.containers.MainScreen.headerSubtitle': 'Ihr Handeln prägt die Kultur. Was tun Sie heute?',
  'tovima.containers.MainScreen.goToProfile': 'Zum Profil',
  'tovima.containers.MainScreen.addPicture': 'Fügen Sie Ihr Foto hinzu',
  'tovima.containers.MainScreen.lastUpdate': 'Letzte Änderung',
  'tovima.containers.MainScreen.offlineAlert':
    'Hoppla, die Verbindung ist weg. Offline sind einige Funktionen vielleicht nicht verfügbar.',
  'tovima.containers.MainScreen.offlineLearnMore': 'Mehr erfahren',

  'tovima.containers.PasswordInput.showPassword': 'Passwort anzeigen',
  'tovima.containers.PasswordInput.hidePassword': 'Passwort verbergen',

  'tovima.containers.WelcomeScreen.login': 'Anmelden',
  'tovima.containers.WelcomeScreen.learnMore': 'Mehr erfahren',
  'tovima.containers.WelcomeScreen.helpButtonMessage': 'Brauchen Sie Hilfe?',
  'tovima.containers.WelcomeScreen.slide1.Title': 'Willkommen bei Mendu',
  'tovima.containers.WelcomeScreen.slide1.Message':
    'Jeder kann mit seinem Wissen etwas bewegen. Wir wecken die ganze Kreativität der Menschen, die vor Ort arbeiten.',
  'tovima.containers.WelcomeScreen.slide2.Title': 'Potenziale nutzen',
  'tovima.containers.WelcomeScreen.slide2.Message':
    'Ob ein Unternehmen Erfolg hat, entscheidet sich dort, wo gearbeitet wird. Mendu gibt den Menschen vor Ort die Mittel dazu.',
  'tovima.containers.WelcomeScreen.slide3.Title': 'Jeden Tag einfach anpacken',
  'tovima.containers.WelcomeScreen.slide3.Message':
    'Mit der App von Mendu kann jeder ganz einfach Ideen entwickeln, ausprobieren und umsetzen, die das Unternehmen voranbringen.',

  'tovima.containers.ImprovementIdeaCard.score': '{score, plural, one {# point} other {# points}}',

  'tovima.containers.AddTeskTeam.coach': 'Trainer',
  'tovima.containers.AddTeskTeam.collaborator': 'Mitarbeiter',
  'tovima.containers.AddTeskTeam.title': 'Team',
  'tovima.containers.AddTeskTeam.mainAction': 'Speichern',
  'tovima.containers.AddTeskTeam.searchInputPlaceholder': 'Name oder E-Mail',
  'tovima.containers.AddTeskTeam.coachLoadBalance':
    'Coaching {currentLoad} {maxLoad, plural, =0 {tesks} one {of # tesk} other {of # tesks}}',
  'tovima.containers.AddTeskTeam.collaboratorLimitMessage':
    'Sie können höchstens 5 Mitarbeiter hinzufügen',
  'tovima.containers.AddTeskTeam.noResults': 'Keine Person gefunden',
  'tovima.containers.AddTeskTeam.searchTermNoResult':
    'Zu "{searchTerm}" wurde leider niemand gefunden.',
  'tovima.containers.AddTeskTeam.inactiveUsersMessage':
    'Mindestens eine ausgewählte Person hat ihr Mendu-Konto noch nicht aktiviert. Laden Sie sie ein.',
  'tovima.containers.AddTeskTeam.inactiveUsersTitle': 'Inaktive Personen: ',
  'tovima.containers.AddTeskTeam.inactiveUsersActionClose': 'Schließen',
  'tovima.containers.AddTeskTeam.showingTeamMembersMessage':
    'Diese Liste zeigt zuerst Ihre Teammitglieder. Andere finden Sie, wenn Sie ihren Namen in die Suche eingeben.',
  'tovima.containers.AddTeskTeam.showingTeamMembersActionClose': 'OK',

  'tovima.containers.CreateQuickAction.title': 'Blitz Tesk',
  'tovima.containers.CreateQuickAction.createButton': 'Erstellen',
  'tovima.containers.CreateTesk.titleMissing': 'Der Titel fehlt.',
  'tovima.containers.CreateQuickAction.placeholder': 'Titel Ihrer Blitz Tesk',
  'tovima.containers.CreateImprovementIdeaScreen.title': 'Verbesserungsidee',
  'tovima.containers.CreateImprovementIdeaScreen.createButton': 'Erstellen',
  'tovima.containers.CreateImprovementIdeaScreen.placeholder': 'Titel Ihrer Verbesserungsidee',
  'tovima.containers.SimilarTesks.status.similarTesks': 'Ähnliche Tesks',
  'tovima.containers.SimilarTesks.teskType': 'Verbesserungsidee',
  'tovima.containers.SimilarTesks.alertMessage':
    'Wir haben {totalSimilarTesks, plural, one{one similar Tesk} other{# similar Tesks}} zu der gefunden, die Sie erstellen möchten.',
  'tovima.containers.SimilarTesks.closeButton': 'Schließen',
  'tovima.containers.SimilarTesks.status.notImplemented': 'Nicht umgesetzt',
  'tovima.containers.SimilarTesks.status.failed': 'Gelernt',
  'tovima.containers.SimilarTesks.status.learned': 'Gelernt',
  'tovima.containers.SimilarTesks.status.completed': 'Abgeschlossen',
  'tovima.containers.SimilarTesks.status.inProgress': 'in Bearbeitung',
  'tovima.containers.SimilarTesks.status.validated': 'Validiert',
  'tovima.containers.SimilarTesks.status.implemented': 'Abgeschlossen',

  'tovima.containers.QuickActionCard.teskType': 'Blitz Tesk',
  'tovima.containers.QuickActionCard.inProgressStatus': 'in Bearbeitung',
  'tovima.containers.QuickActionCard.completedStatus': 'Abgeschlossen',
  'tovima.containers.QuickActionCard.validatedStatus': 'Validiert',
  'tovima.containers.QuickActionCard.score': '{score, plural, one {# point} other {# points}}',

  'tovima.containers.QuickActionViewScreenBeforeTab.complete': 'Phase abgeschlossen',
  'tovima.containers.QuickActionViewScreenBeforeTab.inProgress': 'in Bearbeitung',
  'tovima.containers.QuickActionViewScreenBeforeTab.situation': 'Was ist das Problem?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationEditTitle': 'Das Problem',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationPlaceholder':
    'Beschreiben Sie das Problem',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationMainAction': 'Speichern',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypes':
    'Welche Art von Problem ist es?',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesTitle': 'Art des Problems',
  'tovima.containers.QuickActionViewScreenBeforeTab.situationTypesMainAction': 'Speichern',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsTitle':
    'Welchen Nutzen hat das für das Unternehmen?',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsEditCategoriesPropertyTitle': 'Nutzen',
  'tovima.containers.QuickActionViewScreenBeforeTab.benefitsMainAction': 'Speichern',
  'tovima.containers.QuickActionViewScreenAfterTab.complete': 'Phase abgeschlossen',
  'tovima.containers.QuickActionViewScreenAfterTab.inProgress': 'in Bearbeitung',
  'tovima.containers.QuickActionViewScreenAfterTab.actionTaken': 'Was haben Sie getan?',
  'tovima.containers.QuickActionViewScreenAfterTab.otherPlaces':
    'Könnte dieses Problem auch anderswo auftreten?',
  'tovima.containers.QuickActionViewScreenAfterTab.whoSolved': 'Wer hat es gelöst?',
  'tovima.containers.QuickActionViewScreenAfterTab.save': 'Speichern',
  'tovima.containers.QuickActionViewScreenAfterTab.solutionPlaceholder':
    'Beschreiben Sie, wie Sie das Problem gelöst haben',
  'tovima.containers.QuickActionViewScreenAfterTab.completeQuickAction': 'Blitz Tesk abschließen',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsTitle': 'Fehlende Felder:',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessage':
    'Um diese Phase zu beginnen, füllen Sie bitte zuerst die Phase Vorher aus.',
  'tovima.containers.QuickActionViewScreenAfterTab.missingFieldsMessageAction': 'Ansehen',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalTitle': 'Hurra!',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalMessage':
    'Sie haben diese Tesk abgeschlossen. Möchten Sie die Auswirkungen ergänzen?',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalAction': 'Zum Ergebnis',
  'tovima.containers.QuickActionViewScreenAfterTab.afterStageInfoModalClose': 'Schließen',
  'tovima.containers.QuickActionViewScreen.teskSettings': 'Info',
  'tovima.containers.QuickActionViewScreen.comments': 'Kommentare',
  'tovima.containers.QuickActionViewScreen.share': 'Teilen',
  'tovima.containers.QuickActionViewScreen.addToChallenge': 'Zu einer Herausforderung hinzufügen',
  'tovima.containers.QuickActionViewScreen.validate': 'Bestätigen',
  'tovima.containers.QuickActionViewScreen.delete': 'Löschen',
  'tovima.containers.QuickActionViewScreen.cancel': 'Abbrechen',
  'tovima.containers.QuickActionViewScreen.before': 'Vorher',
  'tovima.containers.QuickActionViewScreen.after': 'Nachher',
  'tovima.containers.QuickActionViewScreen.review': 'Ergebnis',
  'tovima.containers.QuickActionViewScreen.points':
    '{points, plural, one {# point} other {# points}}',
  'tovima.containers.QuickActionViewScreen.teskType': 'Blitz Tesk',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationTitle': 'Blitz Tesk löschen?',
  'tovima.containers.QuickActionViewScreen.deleteConfirmationMessage':
    'Möchten Sie diese Blitz Tesk wirklich löschen?',
  'tovima.containers.QuickActionViewScreen.unsyncContentAlert':
    'Einige Inhalte sind noch nicht hochgeladen. Sobald Sie eine Internetverbindung haben, werden die Änderungen synchronisiert.',
  'tovima.containers.QuickActionViewScreen.understoodUnsyncContentAlert': 'Verstanden',
  'tovima.containers.QuickActionViewScreen.cretedByFindingTitle': 'Wooho!',
  'tovima.containers.QuickActionViewScreen.createdByFindingDescription':
    'Aus Ihrem Befund ist eine Blitz Tesk entstanden.\n\nMöchten Sie noch etwas ergänzen? Dann tun Sie es gleich hier.',
  'tovima.containers.QuickActionViewScreen.understoodCreatedByFinding': 'Verstanden',
  'tovima.containers.QuickActionViewScreen.notFoundTeskTitle': 'Hier gibt es keine Tesks',
  'tovima.containers.QuickActionViewScreen.notFoundTeskMessage':
    'Die gesuchte Tesk wurde entfernt.',
  'tovima.containers.QuickActionViewScreen.translatingTesk': 'Blitz Tesk wird übersetzt...',
  'tovima.containers.QuickActionViewScreen.loadingTesk': 'Blitz Tesk wird geladen...',
  'tovima.containers.QuickActionViewScreen.deletingTesk': 'Blitz Tesk wird gelöscht...',
  'tovima.containers.QuickActionViewScreen.editSuggestedTagsTitle': 'Andere Orte',

  'tovima.containers.TezkViewScreen.teskSettings': 'Info',
  'tovima.containers.TezkViewScreen.share': 'Teilen',
  'tovima.containers.TezkViewScreen.addToChallenge': 'Zu einer Herausforderung hinzufügen',
  'tovima.containers.TezkViewScreen.comments': 'Kommentare',
  'tovima.containers.TezkViewScreen.notes': 'Notizen',
  'tovima.containers.TezkViewScreen.validate': 'Bestätigen',
  'tovima.containers.TezkViewScreen.delete': 'Löschen',
  'tovima.containers.TezkViewScreen.plan': '{context, select, pdca {Plan} mendu {Relate}}',
  'tovima.containers.TezkViewScreen.do': '{context, select, pdca {Do} mendu {Experiment}}',
  'tovima.containers.TezkViewScreen.check': '{context, select, pdca {Check} mendu {Verify}}',
  'tovima.containers.TezkViewScreen.adjust': '{context, select, pdca {Adjust} mendu {Expand}}',
  'tovima.containers.TezkViewScreen.review': 'Ergebnis',
  'tovima.containers.TezkViewScreen.points': '{points, plural, one {# point} other {# points}}',
  'tovima.containers.TezkViewScreen.improvementIdea': 'Verbesserungsidee',
  'tovima.containers.TezkViewScreen.title': 'Tesk löschen?',
  'tovima.containers.TezkViewScreen.message':
    'Möchten Sie diese Tesk wirklich löschen? Das lässt sich nicht rückgängig machen.',
  'tovima.containers.TezkViewScreen.deleteButton': 'Löschen',
  'tovima.containers.TezkViewScreen.cancelButton': 'Abbrechen',
  'tovima.containers.TezkViewScreen.deleteError':
    'Beim Löschen Ihrer Tesk ist ein Fehler aufgetreten.',
  'tovima.containers.TezkViewScreen.unsyncContentAlert':
    'Einige Inhalte sind noch nicht hochgeladen. Sobald Sie eine Internetverbindung haben, werden die Änderungen synchronisiert.',
  'tovima.containers.TezkViewScreen.understoodUnsyncContentAlert': 'Verstanden',
  'tovima.containers.TezkViewScreen.notFoundTeskTitle': 'Hier gibt es keine Tesks',
  'tovima.containers.TezkViewScreen.notFoundTeskMessage': 'Die gesuchte Tesk wurde entfernt.',
  'tovima.containers.TezkViewScreen.teskFromFindingMessage':
    'Machen wir etwas daraus: das Problem verstehen, etwas ausprobieren und daraus lernen.',
  'tovima.containers.TezkViewScreen.translatingTesk': 'Verbesserungsidee wird übersetzt...',
  'tovima.containers.TezkViewScreen.loadingTesk': 'Verbesserungsidee wird geladen...',
  'tovima.containers.TezkViewScreen.owner': 'Eigentümer',
  'tovima.containers.TezkViewScreen.coach': 'Trainer',
  'tovima.containers.TezkViewScreen.collaborator': 'Mitarbeiter',
  'tovima.containers.TezkViewScreen.addTeam': 'Team hinzufügen',
  'tovima.containers.ImprovementIdeaViewScreen.review.optionalStage': 'Optionale Angaben',
  'tovima.containers.ImprovementIdeaViewScreen.review.stageComplete': 'Phase abgeschlossen',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetaryDescription':
    '{amount} {currency} / Monat',
  'tovima.containers.ImprovementIdeaViewScreen.review.monthlyMonetarySuffix': '{currency} / Monat',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionTitle':
    'Wie hoch ist die Ersparnis?',
  'tovima.containers.ImprovementIdeaViewScreen.review.costReductionLabel':
    'Wie hoch ist die Ersparnis?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCostReductionTitle': 'Ersparnis',
  'tovima.containers.ImprovementIdeaViewScreen.review.revenueTitle': 'Wie viel Umsatz kommt hinzu?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueLabel':
    'Wie viel Umsatz kommt ungefähr hinzu?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editRevenueTitle': 'Umsatz',
  'tovima.containers.ImprovementIdeaViewScreen.review.investmentTitle':
    'Wie hoch ist die Investition?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentLabel':
    'Wie hoch ist die Investition?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editInvestmentTitle': 'Investition',
  'tovima.containers.ImprovementIdeaViewScreen.review.estimationExplanationTitle':
    'Wie haben Sie den Nutzen geschätzt?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationPlaceholder':
    'Beschreiben Sie zum Beispiel, was alles gut geklappt hat oder was noch besser hätte laufen können.',
  'tovima.containers.ImprovementIdeaViewScreen.review.editEstimationExplanationTitle':
    'Geschätzter Nutzen',
  'tovima.containers.ImprovementIdeaViewScreen.review.categoriesTitle':
    'Welchen Nutzen hat das für das Unternehmen?',
  'tovima.containers.ImprovementIdeaViewScreen.review.editCategoriesTitle': 'Nutzen',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionTitle': 'Zeitersparnis',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeReductionLabel':
    'Wie viel Zeit haben Sie gespart?',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedTitle': 'Zeitaufwand',
  'tovima.containers.ImprovementIdeaViewScreen.review.timeInvestedLabel':
    'Wie viel Zeit haben Sie aufgewendet?',
  'tovima.containers.TezkViewScreen.plan.problem': 'Was ist das Problem?',
  'tovima.containers.TezkViewScreen.plan.problemPlaceholder':
    'Beschreiben Sie klar und knapp, was zu lösen ist. Ein gut beschriebenes Problem ist halb gelöst',
  'tovima.containers.TezkViewScreen.plan.idea': 'Was ist die Idee?',
  'tovima.containers.TezkViewScreen.plan.ideaPlaceholder':
    'Wie lässt sich das Problem verringern, beseitigen oder verhindern? Können Sie die eigentliche Ursache angehen? Was wäre ein guter erster Schritt?',
  'tovima.containers.TezkViewScreen.plan.result': 'Was soll es bringen?',
  'tovima.containers.TezkViewScreen.plan.resultPlaceholder':
    'Was wird geschehen, wenn Sie Ihre Idee umsetzen? Beschreiben Sie den Nutzen oder die Verbesserung. Lässt sich das in Zahlen fassen?',
  'tovima.containers.TezkViewScreen.plan.inProgress': 'in Bearbeitung',
  'tovima.containers.TezkViewScreen.plan.complete': 'Phase abgeschlossen',
  'tovima.containers.TezkViewScreen.plan.category': 'Kategorien wählen',
  'tovima.containers.TezkViewScreen.plan.categoryScreenTitle': 'Kategorie',
  'tovima.containers.TezkViewScreen.plan.next': 'Weiter',
  'tovima.containers.TezkViewScreen.plan.save': 'Speichern',

  'tovima.containers.QuickActionViewScreenReviewTab.optionalStage': 'Optionale Angaben',
  'tovima.containers.QuickActionViewScreenReviewTab.stageComplete': 'Ergebnis vollständig',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionTitle':
    'Wie hoch ist die Ersparnis?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReduction': 'Ersparnis',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionLabel':
    'Wie hoch ist die Ersparnis ungefähr?',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionAccordionTitle':
    'Monatliche Ersparnis',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionSuffix': '{currency} / Monat',
  'tovima.containers.QuickActionViewScreenReviewTab.costReductionDescription':
    '{amount} {currency} / Monat',
  'tovima.containers.QuickActionViewScreenReviewTab.investment': 'Investition',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentTitle':
    'Wie hoch ist die Investition?',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentAccordionTitle': 'Investition',
  'tovima.containers.QuickActionViewScreenReviewTab.investmentLabel':
    'Wie hoch ist die Investition?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionTitle': 'Zeitersparnis',
  'tovima.containers.QuickActionViewScreenReviewTab.timeReductionLabel':
    'Wie viel Zeit haben Sie gespart?',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedTitle': 'Zeitaufwand',
  'tovima.containers.QuickActionViewScreenReviewTab.timeInvestedLabel':
    'Wie viel Zeit haben Sie aufgewendet?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactTitle':
    'Wie haben Sie die Auswirkung geschätzt?',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyTitle': 'Auswirkung',
  'tovima.containers.QuickActionViewScreenReviewTab.impactEditTextPropertyPlaceholder':
    'Beschreiben Sie, wie Sie die Folgen des Problems beziffert haben und was durch die Lösung vermieden wurde.',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsTitle':
    'Welchen Nutzen hat das für das Unternehmen?',
  'tovima.containers.QuickActionViewScreenReviewTab.benefitsEditCategoriesPropertyTitle': 'Nutzen',

  'tovima.containers.TesksValidationScreen.title': 'Validierungen',
  'tovima.containers.TesksValidationScreen.validated': 'Validiert',
  'tovima.containers.TesksValidationScreen.completed': 'Abgeschlossen',
  'tovima.containers.TesksValidationScreen.viewTesk': 'Tesk ansehen',
  'tovima.containers.TesksValidationScreen.validate': 'Bestätigen',
  'tovima.containers.TesksValidationScreen.emptyStateTitle': 'Keine Tesks',
  'tovima.containers.TesksValidationScreen.emptyStateMessage':
    'Keine Tesks entsprechen Ihren Filtern.',
  'tovima.containers.TesksValidationScreen.implemented': 'Umgesetzt',
  'tovima.containers.TesksValidationScreen.filtersTitle': 'Filter',
  'tovima.containers.TesksValidationScreen.apply': 'Anwenden',
  'tovima.containers.TesksValidationScreen.teskType': 'Art der Tesk',
  'tovima.containers.TesksValidationScreen.improvementIdea': 'Verbesserungsidee',
  'tovima.containers.TesksValidationScreen.quickAction': 'Blitz Tesk',
  'tovima.containers.TesksValidationScreen.all': 'Alle',
  'tovima.containers.TesksValidationScreen.area': 'Bereich',
  'tovima.containers.TesksValidationScreen.validation': 'Validierung',
  'tovima.containers.TesksValidationScreen.pendingImplementationValidation':
    'Implementierung zu validieren',
  'tovima.containers.TesksValidationScreen.implementationValidated': 'Implementierung validiert',
  'tovima.containers.TesksValidationScreen.pendingFinancialValidation': 'Finanziell zu validieren',
  'tovima.containers.TesksValidationScreen.financiallyValidated': 'Finanziell validiert',

  'tovima.containers.ValidateTeskScreen.points': '{points, plural, one {# point} other {# points}}',
  'tovima.containers.ValidateTeskScreen.viewTesk': 'Tesk ansehen',
  'tovima.containers.ValidateTeskScreen.markNotImplemented': 'Nicht umgesetzt',
  'tovima.containers.ValidateTeskScreen.summary': 'Zusammenfassung',
  'tovima.containers.ValidateTeskScreen.problem': 'Das Problem',
  'tovima.containers.ValidateTeskScreen.solution': 'Die Lösung',
  'tovima.containers.ValidateTeskScreen.category': 'Kategorie',
  'tovima.containers.ValidateTeskScreen.validate': 'Bestätigen',
  'tovima.containers.ValidateTeskScreen.highlight': 'Hervorheben',
  'tovima.containers.ValidateTeskScreen.impacts': 'Auswirkungen',
  'tovima.containers.ValidateTeskScreen.save': 'Speichern',
  'tovima.containers.ValidateTeskScreen.costReduction': 'Monatliche Ersparnis',
  'tovima.containers.ValidateTeskScreen.monthlyRevenue': 'Monatlicher Umsatz',
  'tovima.containers.ValidateTeskScreen.investment': 'Investition',
  'tovima.containers.ValidateTeskScreen.validatedBy': 'Validiert von {name}',
  'tovima.containers.ValidateTeskScreen.benefits': 'Wie haben Sie den Nutzen geschätzt?',
  'tovima.containers.ValidateTeskScreen.benefits_title': 'Geschätzter Nutzen?',
  'tovima.containers.ValidateTeskScreen.notImplementedQuestion':
    'Warum wurde diese Tesk nicht umgesetzt?',
  'tovima.containers.ValidateTeskScreen.finantialValidaitonNotAvailable':
    'Diese Tesk kann finanziell validiert werden, sobald der Coach die vollständige Umsetzung bestätigt hat.',
  'tovima.containers.ValidateTeskScreen.missingCoachPermissions':
    'Um diese Tesk zu bestätigen oder hervorzuheben, weisen Sie ihr bitte zuerst einen Coach zu.',
  'tovima.containers.ValidateTeskScreen.timeReduction': 'Zeitersparnis',
  'tovima.containers.ValidateTeskScreen.timeReductionLabel': 'Wie viel Zeit wurde gespart?',
  'tovima.containers.ValidateTeskScreen.timeInvested': 'Zeitaufwand',
  'tovima.containers.ValidateTeskScreen.timeInvestedLabel': 'Wie viel Zeit wurde aufgewendet?',
  'tovima.components.InputFinancial.status.monthlyLabel': '/ Monat',
  'tovima.containers.DoTeskScreen.labelInProgress': 'in Bearbeitung',
  'tovima.containers.DoTeskScreen.labelComplete': 'Phase abgeschlossen',
  'tovima.containers.DoTeskScreen.title': 'Was haben Sie getan?',
  'tovima.containers.DoTeskScreen.missingFieldsMessage':
    'Um diese Phase der Tesk zu beginnen, brauchen Sie einen Coach.',
  'tovima.containers.DoTeskScreen.missingFieldsAction': 'Trainer hinzufügen',
  'tovima.containers.DoTeskScreen.missingFieldsActionValidation': 'Ansehen',
  'tovima.containers.DoTeskScreen.save': 'Speichern',
  'tovima.containers.DoTeskScreen.placeholder':
    'Prüfen Sie Ihre Idee oder einen Teil davon mit einem kleinen Versuch. Geht es mit einem ganz einfachen Muster oder einer Simulation? Ausprobieren ist billiger als analysieren!',
  'tovima.containers.DoTeskScreen.missing_fields_validation':
    'Fehlende Felder: Um diese Phase fortzusetzen, füllen Sie bitte die offenen Felder der vorigen Phase aus.',
  'tovima.containers.CheckTeskScreen.alertTitle': 'Als gelernt markieren?',
  'tovima.containers.CheckTeskScreen.alertMessage':
    'Wenn Sie diese Tesk als "Gelernt" markieren, werden die Daten der folgenden Phasen gelöscht. Möchten Sie fortfahren?',
  'tovima.containers.CheckTeskScreen.alertProceed': 'Fortfahren',
  'tovima.containers.CheckTeskScreen.alertCancel': 'Abbrechen',
  'tovima.containers.CheckTeskScreen.in_progress': 'in Bearbeitung',
  'tovima.containers.CheckTeskScreen.complete': 'Phase abgeschlossen',
  'tovima.containers.CheckTeskScreen.experiment_question': 'Hat der Versuch geklappt?',
  'tovima.containers.CheckTeskScreen.learn_question': 'Was haben Sie gelernt?',
  'tovima.containers.CheckTeskScreen.placeholder':
    'Aus Fehlschlägen lernt man am meisten. Was würden Sie beim nächsten Mal anders machen? Was hat Sie überrascht?',
  'tovima.containers.CheckTeskScreen.missing_fields':
    'Fehlende Felder: Um diese Phase fortzusetzen, füllen Sie bitte die offenen Felder der vorigen Phase aus.',
  'tovima.containers.CheckTeskScreen.missing_fields_action': 'Ansehen',
  'tovima.containers.CheckTeskScreen.finish_action': 'Tesk beenden',
  'tovima.containers.CheckTeskScreen.modal_title': 'Jetzt sind Sie klüger',
  'tovima.containers.CheckTeskScreen.modal_message':
    'Der Versuch hat nicht geklappt, aber heute haben wir etwas Neues gelernt. \n\nMöchten Sie eine neue Tesk erstellen?',
  'tovima.containers.CheckTeskScreen.button_yes': 'Ja',
  'tovima.containers.CheckTeskScreen.button_no': 'Nein',
  'tovima.containers.CheckTeskScreen.save': 'Speichern',
  'tovima.containers.AdjustTeskScreen.in_progress': 'in Bearbeitung',
  'tovima.containers.AdjustTeskScreen.complete': 'Phase abgeschlossen',
  'tovima.containers.AdjustTeskScreen.solution_question': 'Was ist die Lösung?',
  'tovima.containers.AdjustTeskScreen.solution_question_placeholder':
    'Was ändert sich am Standard, am Ablauf, an der Checkliste, an der Konstruktion usw., damit diese Lösung Bestand hat?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationLabel':
    'Was brauchen Sie für die Umsetzung?',
  'tovima.containers.AdjustTeskScreen.reviewNotImplementedExplanationPlaceholder':
    'Bitte schreiben Sie, warum diese Lösung nicht umgesetzt wurde.',
  'tovima.containers.AdjustTeskScreen.save_action': 'Speichern',
  'tovima.containers.AdjustTeskScreen.missing_fields_validation':
    'Fehlende Felder: Um diese Phase fortzusetzen, füllen Sie bitte die offenen Felder der vorigen Phase aus.',
  'tovima.containers.AdjustTeskScreen.missingFieldsActionValidation': 'Ansehen',
  'tovima.containers.AdjustTeskScreen.suggestTitle': 'Diese Tesk anderswo vorschlagen',
  'tovima.containers.AdjustTeskScreen.tagsScreenTitle': 'Andere Orte',
  'tovima.containers.AdjustTeskScreen.completeTeskLabel': 'Diese Tesk als abgeschlossen markieren',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogTitle': 'Hurra!',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogMessage':
    'Sie haben diese Tesk abgeschlossen. Möchten Sie die Auswirkungen ergänzen?',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogOkButton': 'Zum Ergebnis',
  'tovima.containers.AdjustTeskScreen.completedTeskDialogCloseButton': 'Schließen',

  'tovima.containers.LoginScreen.headerTitle': 'Anmelden',
  'tovima.containers.LoginScreen.emailOrUsernameTextInputLabel': 'E-Mail / Benutzername',
  'tovima.containers.LoginScreen.continueButton': 'Weiter',
  'tovima.containers.LoginScreen.loadingLabel': 'Wird geladen...',
  'tovima.containers.LoginScreen.fieldIsRequired': 'Dieses Feld ist erforderlich',
  'tovima.containers.LoginScreen.emailOrUsernameIsInvalid': 'E-Mail oder Benutzername ungültig',
  'tovima.containers.LoginScreen.alternativeLoginsLabel': 'oder weiter mit',
  'tovima.containers.LoginScreen.continueWithGoogle': 'Google',
  'tovima.containers.LoginScreen.continueWithMicrosoft': 'Microsoft',
  'tovima.containers.LoginScreen.auth0Button': 'Mit SSO anmelden',
  'tovima.containers.LoginScreen.helpButtonMessage': 'Brauchen Sie Hilfe?',

  'tovima.containers.PasswordScreen.headerTitle': 'Anmelden',
  'tovima.containers.PasswordScreen.passwordTextInputLabel ': 'Passwort',
  'tovima.containers.PasswordScreen.fieldIsRequired': 'Passwort ist erforderlich',
  'tovima.containers.PasswordScreen.login': 'Anmelden',
  'tovima.containers.PasswordScreen.loading': 'Wird geladen...',
  'tovima.containers.PasswordScreen.forgottenPassword': 'Passwort vergessen?',
  'tovima.containers.PasswordScreen.resetPassword': 'Zurücksetzen',

  'tovima.containers.ResgisterScreen.header': 'Konto erstellen',
  'tovima.containers.ResgisterScreen.emailLabel': 'Email',
  'tovima.containers.ResgisterScreen.firstNameLabel': 'Vorname',
  'tovima.containers.ResgisterScreen.lastNameLabel': 'Nachname',
  'tovima.containers.ResgisterScreen.passwordLabel': 'Passwort',
  'tovima.containers.ResgisterScreen.confirmPasswordLabel': 'Passwort bestätigen',
  'tovima.containers.ResgisterScreen.loginButton': 'Konto erstellen',
  'tovima.containers.ResgisterScreen.fieldIsRequired': 'Erforderlich',
  'tovima.containers.ResgisterScreen.emailIsInvalid': 'Ungültige E-Mail-Adresse.',
  'tovima.containers.ResgisterScreen.passwordTooShort': 'Das Passwort ist zu kurz.',
  'tovima.containers.ResgisterScreen.passwordDoNotMatch': 'Die Passwörter stimmen nicht überein.',
  'tovima.containers.ResgisterScreen.loadingLabel': 'Wird geladen...',
  'tovima.containers.ResgisterScreen.sendEmailNotifications':
    'Benachrichtigungen per E-Mail erhalten',
  'tovima.containers.ResgisterScreen.sendWeeklyReport': 'Wöchentlichen Bericht erhalten',
  'tovima.containers.ResgisterScreen.termsOfServiceIntro': 'Ich akzeptiere die',
  'tovima.containers.ResgisterScreen.termsOfServiceCTA': 'Nutzungsbedingungen',
  'tovima.containers.ResgisterScreen.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",

  'tovima.containers.ForgotPasswordScreen.emailOrUsernameTextInputLabel': 'E-Mail / Benutzername',
  'tovima.containers.ForgotPasswordScreen.headerTitle': 'Passwort vergessen',
  'tovima.containers.ForgotPasswordScreen.instructionsMessage':
    'Kein Passwort? Wir senden Ihnen per E-Mail eine Anleitung, mit der Sie Ihr Passwort zurücksetzen können.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordButtonTitle': 'Passwort zurücksetzen',
  'tovima.containers.ForgotPasswordScreen.fieldIsRequired': 'Erforderlich',
  'tovima.containers.ForgotPasswordScreen.emailIsInvalid': 'Ungültige E-Mail-Adresse.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordErrorModalTitle':
    'Das Passwort konnte nicht zurückgesetzt werden.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalTitle': 'Erledigt!',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordSuccessModalMessage':
    'Wir haben Ihnen per E-Mail eine Anleitung gesendet, mit der Sie Ihr Passwort zurücksetzen können.',
  'tovima.containers.ForgotPasswordScreen.recoverPasswordDismissModalAction': 'Schließen',
  'tovima.containers.ForgotPasswordScreen.The_account_is_not_a_valid_account':
    'Zur angegebenen E-Mail-Adresse gehört kein gültiges Konto.',

  'tovima.containers.HelpScreen.help_title': 'Hilfe',
  'tovima.containers.HelpScreen.help_message':
    'Brauchen Sie Hilfe? Schreiben Sie uns im Chat oder sehen Sie in unserem Hilfe-Center nach. Dort stehen Antworten auf die häufigsten Fragen.',
  'tovima.containers.HelpScreen.helpCenterMessage':
    'Brauchen Sie Hilfe? In unserem Hilfe-Center stehen Antworten auf die häufigsten Fragen.',
  'tovima.containers.HelpScreen.help_center': 'Hilfe-Center',
  'tovima.containers.HelpScreen.chat': 'Mit dem Support chatten',

  'tovima.containers.AccountLocation.businessUnitLabel': 'Geschäftsbereich',
  'tovima.containers.AccountLocation.countryLabel': 'Land',
  'tovima.containers.AccountLocation.siteLabel': 'Standort',
  'tovima.containers.AccountLocation.continueButton': 'Weiter',

  'tovima.containers.AccountLocationScreen.headerTitle': 'Bestätigen Sie Ihren Standort',

  'tovima.containers.ConfirmAccountLocationScreen.headerTitle':
    'Bitte bestätigen Sie Ihren Standort, um mit Mendu fortzufahren',
  'tovima.containers.ConfirmAccountLocationScreen.logout': 'Abmelden',

  'tovima.components.FindingItem.noDueDate': 'Ohne Fälligkeitsdatum',
  'tovima.components.FindingItem.findingDueDate': 'Fällig: {formattedDate}',
  'tovima.components.FindingItem.notAssigned': 'Nicht zugewiesen',
  'tovima.components.FindingItem.assignedToYou': 'Ihnen zugewiesen',

  'tovima.components.Header.back': 'Zurück',
  'tovima.components.Header.filters': 'Filter',
  'tovima.components.Header.options': 'Optionen',
  'tovima.components.Header.refresh': 'Aktualisieren',
  'tovima.components.Chip.remove': '{value} entfernen',
  'tovima.components.NotFoundComponent.title': 'Hier gibt es nichts zu sehen',
  'tovima.components.NotFoundComponent.content': 'Der gesuchte Inhalt wurde entfernt',
  'tovima.hocs.withDiscardChangesConfirmation.discardChanges': 'Änderungen verwerfen',
  'tovima.hocs.withDiscardChangesConfirmation.discardMessage':
    'Ihre letzten Änderungen gehen verloren. Das lässt sich nicht rückgängig machen.',
  'tovima.hocs.withDiscardChangesConfirmation.saveChangesOptions': 'Speichern und schließen',

  'tovima.navigation.TabBar.home': 'Startseite',
  'tovima.navigation.TabBar.explorer': 'Entdecken',
  'tovima.navigation.TabBar.create': 'Erstellen',
  'tovima.navigation.TabBar.notifications': 'Benachrichtigungen',
  'tovima.navigation.TabBar.menu': 'Menü',

  'tovima.containers.TermsOfServiceAlert.termsOfService': 'Nutzungs\u00adbedingungen',
  'tovima.containers.TermsOfServiceAlert.message':
    'Fast geschafft! Um zu beginnen, akzeptieren Sie bitte:',
  'tovima.containers.TermsOfServiceAlert.ourTermsOfService': 'Unsere Nutzungsbedingungen',
  'tovima.containers.TermsOfServiceAlert.ourPrivacyPolicy': 'Unsere Datenschutzerklärung',
  'tovima.containers.TermsOfServiceAlert.yourOrganizationTerms':
    'Die Nutzungsbedingungen Ihrer Organisation',
  'tovima.containers.TermsOfServiceAlert.acceptButton': 'Akzeptieren',
  'tovima.containers.TermsOfServiceAlert.logOutButton': 'Abmelden',

  'tovima.containers.UserMenu.actionSheetContentValidations': 'Validierungen',
  'tovima.containers.UserMenu.routinesOption': 'Routinen',
  'tovima.containers.UserMenu.findingsToAddressOption': 'Befunde',
  'tovima.containers.UserMenu.actionSheetContentTeams': 'Meine Teams',
  'tovima.containers.UserMenu.actionSheetContentSettings': 'Einstellungen',
  'tovima.containers.UserMenu.actionSheetContentHelp': 'Hilfe',
  'tovima.containers.UserMenu.logout': 'Abmelden',
  'tovima.containers.UserMenu.loggingOut': 'Sie werden abgemeldet...',
  'tovima.containers.UserMenu.logoutConfirmationTitle': 'Abmelden?',
  'tovima.containers.UserMenu.logoutConfirmationMessage':
    'Es gibt noch Inhalte, die nicht synchronisiert sind. Wenn Sie sich jetzt abmelden, gehen sie verloren.',
  'tovima.containers.UserMenu.cancel': 'Abbrechen',

  'tovima.containers.CreateMenu.create_new': 'Neu erstellen',
  'tovima.containers.CreateMenu.createQuickAction': 'Blitz Tesk',
  // These may break where the screen is narrow or the text large.
  'tovima.containers.CreateMenu.createImprovementIdea': 'Verbesserungs\u00adidee',
  'tovima.containers.CreateMenu.createChallenge': 'Heraus\u00adforderung',
  'tovima.containers.CreateMenu.createRoutine': 'Routine',

  'tovima.components.ProblemSolvingScreen.title':
    'Die Problemlösung ist auf Mobilgeräten nicht verfügbar',
  'tovima.components.ProblemSolvingScreen.content':
    'Einzelheiten dazu finden Sie in unserer Web-App.',

  'tovima.containers.SyncStatusBadge.errorTitle': 'Etwas ist schiefgelaufen',
  'tovima.containers.SyncStatusBadge.errorMessage':
    'Bei der Synchronisierung ist ein Fehler aufgetreten.\n\nDetails: {details}',
  'tovima.containers.SyncStatusBadge.goesOnMessage': 'Die App versucht es von selbst weiter.',
  'tovima.containers.SyncStatusBadge.retryButton': 'Erneut versuchen',
  'tovima.containers.SyncStatusBadge.cancelButton': 'Abbrechen',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationTitle': 'Offline-Inhalt',
  'tovima.containers.SyncStatusBadge.pendingStateExplanationMessage':
    'Dieser Inhalt ist auf Ihrem Gerät gespeichert, da keine Internetverbindung gefunden wurde.\n\nSobald eine stabile Verbindung besteht, wird er hochgeladen und Sie können ihn mit Ihrem Team teilen.',

  'tovima.containers.TeskSettings.title': 'Info',
  'tovima.containers.TeskSettings.name': 'Name der Tesk',
  'tovima.containers.TeskSettings.location': 'Standort',
  'tovima.containers.TeskSettings.tags': 'Schlagwörter',
  'tovima.containers.TeskSettings.challenge': 'Herausforderung',
  'tovima.containers.TeskSettings.priority': 'Priorität',
  'tovima.containers.TeskSettings.priorityLabel': 'Priorität',
  'tovima.containers.TeskSettings.low': 'Niedrig',
  'tovima.containers.TeskSettings.medium': 'Mittel',
  'tovima.containers.TeskSettings.high': 'Hoch',
  'tovima.containers.TeskSettings.noPriority': 'Keine Priorität',
  'tovima.containers.TeskSettings.saveAction': 'Speichern',
  'tovima.containers.TeskSettings.challengeStarts': 'Beginnt {formattedDate}',
  'tovima.containers.TeskSettings.challengeEnds': 'Endet {formattedDate}',
  'tovima.containers.TeskSettings.challengeClosed': 'Endete {formattedDate}',
  'tovima.containers.TeskSettings.createdOn': 'Erstellt',
  'tovima.containers.TeskSettings.completedOn': 'Abgeschlossen',
  'tovima.containers.TeskSettings.validatedBy': 'Validiert von',
  'tovima.containers.TeskSettings.financiallyValidatedBy': 'Finanziell validiert von',
  'tovima.containers.TeskSettingsChallenges.title': 'Herausforderungen',
  'tovima.containers.TeskSettingsChallenges.mainAction': 'Speichern',
  'tovima.containers.TeskSettingsChallenges.challengeEnds': 'Endet {formattedDate}',
  'tovima.containers.TeskSettingsChallenges.noChallenge': 'Hier gibt es keine Herausforderungen.',

  'tovima.containers.LocationScreen.title': 'Standort',
  'tovima.containers.LocationScreen.businessUnit': 'Geschäftsbereich',
  'tovima.containers.LocationScreen.country': 'Land',
  'tovima.containers.LocationScreen.site': 'Standort',
  'tovima.containers.LocationScreen.mainAction': 'Speichern',
  'tovima.containers.LocationScreen.applyButton': 'Anwenden',
  'tovima.containers.LocationScreen.missingFieldsTitle': 'Fehlende Felder:',
  'tovima.containers.LocationScreen.missingFieldsMessage':
    'Alle Felder des Standorts sind erforderlich. Bitte füllen Sie die fehlenden aus.',
  'tovima.containers.LocationScreen.attributesCounter':
    '{attributeName} {attributesCount, plural, one {} other {und {attributesCountMinusOne} more}}',
  'tovima.containers.TagsScreen.title': 'Schlagwörter',
  'tovima.containers.TagsScreen.area': 'Bereich',
  'tovima.containers.TagsScreen.product': 'Produkt',
  'tovima.containers.TagsScreen.other': 'Andere',
  'tovima.containers.TagsScreen.sites': 'Standorte',
  'tovima.containers.TagsScreen.mainAction': 'Speichern',
  'tovima.containers.TagsScreen.applyButton': 'Anwenden',

  'tovima.containers.NotesScreen.inputPlaceholder': 'Geben Sie hier Ihre Notizen ein',
  'tovima.containers.NotesScreen.inputPlaceholderReadOnly': 'Es gibt keine Notizen',
  'tovima.containers.NotesScreen.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",

  'tovima.containers.ShareTeskScreen.title': 'Teilen mit',
  'tovima.containers.ShareTeskScreen.searchInputPlaceholder': 'Name oder E-Mail',
  'tovima.containers.ShareTeskScreen.send': 'Senden',
  'tovima.containers.ShareTeskScreen.errorTitle': 'Fehler',
  'tovima.containers.ShareTeskScreen.errorMessage':
    'Beim Teilen dieser Tesk ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
  'tovima.containers.ShareTeskScreen.commentsInputPlaceholder': 'Kommentar hinzufügen',
  'tovima.containers.ShareTeskScreen.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",

  'tovima.components.commentCard.translateComment': 'Kommentar übersetzen',
  'tovima.components.commentCard.seeOriginal': 'Original anzeigen ({lang})',
  'tovima.components.commentCard.replyButton': 'Antworten',
  'tovima.components.CommentCoposer.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",
  'tovima.components.CommentCoposer.addCommentTextInputPlaceholder':
    'Kommentar schreiben. Mit @ erwähnen Sie Kollegen.',
  'tovima.components.CommentCoposer.missingAccountOption': 'Jemand fehlt? Mehr erfahren',
  'tovima.components.ComposerBar.send': 'Senden',
  'tovima.containers.ChallengeViewScreen.edit': 'Bearbeiten',
  'tovima.containers.ChallengeViewScreen.tesks': 'Tesks',
  'tovima.containers.ChallengeViewScreen.comments': 'Kommen\u00adtare',
  'tovima.containers.ChallengeViewScreen.info': 'Infos',
  'tovima.containers.ChallengeViewScreen.delete': 'Löschen',
  'tovima.containers.ChallengeViewScreen.cancel': 'Abbrechen',
  'tovima.containers.ChallengeViewScreen.addNewTesk': 'Neue Tesk hinzufügen',
  'tovima.containers.ChallengeViewScreen.isDeleting': 'Ihre Herausforderung wird gelöscht',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationTitle': 'Herausforderung löschen?',
  'tovima.containers.ChallengeViewScreen.deleteConfirmationMessage':
    'Möchten Sie diese Herausforderung wirklich löschen?',
  'tovima.containers.ChallengeViewScreen.noChallenge': 'Hier gibt es keine Herausforderungen.',
  'tovima.containers.ChallengeViewScreen.challengeHasBeenRemoved':
    'Die gesuchte Herausforderung wurde entfernt.',
  'tovima.containers.ChallengesTeskList.emptyStateTitle': 'Hier gibt es noch keine Tesks',

  'tovima.containers.ChallengeInfo.status.active': 'Aktiv',
  'tovima.containers.ChallengeInfo.status.startsSoon': 'Beginnt bald',
  'tovima.containers.ChallengeInfo.status.closed': 'Beendet',
  'tovima.containers.ChallengeInfo.startDate': 'Beginn',
  'tovima.containers.ChallengeInfo.finishDate': 'Ende',
  'tovima.containers.ChallengeInfo.description': 'Beschreibung',
  'tovima.containers.ChallengeInfo.owner': 'Eigentümer',
  'tovima.containers.ChallengeInfo.kpi': 'KPI',
  'tovima.containers.ChallengeInfo.category': 'Kategorie',
  'tovima.containers.ChallengeInfo.objective': 'Ziel',
  'tovima.containers.ChallengeInfo.location': 'Standort',
  'tovima.containers.ChallengeInfo.tags': 'Schlagwörter',
  'tovima.containers.ChallengeInfo.rewards': 'Belohnungen',

  'tovima.containers.ChallengeFormScreen.createTitle': 'Neue Herausforderung',
  'tovima.containers.ChallengeFormScreen.create': 'Erstellen',
  'tovima.containers.ChallengeFormScreen.editTitle': 'Heraus\u00adforderung',
  'tovima.containers.ChallengeFormScreen.edit': 'Speichern',
  'tovima.containers.ChallengeFormScreen.save': 'Speichern',
  'tovima.containers.ChallengeFormScreen.attributes': 'Standort',
  'tovima.containers.ChallengeFormScreen.tags': 'Schlagwörter',
  'tovima.containers.ChallengeFormScreen.challengeName': 'Name der Herausforderung',
  'tovima.containers.ChallengeFormScreen.category': 'Kategorie',
  'tovima.containers.ChallengeFormScreen.objective': 'Ziel',
  'tovima.containers.ChallengeFormScreen.kpi': 'KPI',
  'tovima.containers.ChallengeFormScreen.startDate': 'Beginn',
  'tovima.containers.ChallengeFormScreen.finishDate': 'Ende',
  'tovima.containers.ChallengeFormScreen.description': 'Beschreibung',
  'tovima.containers.ChallengeFormScreen.addRewards': 'Belohnungen hinzufügen',
  'tovima.containers.ChallengeFormScreen.rewards': 'Belohnungen',
  'tovima.containers.ChallengeFormScreen.attributesCounter':
    '{attributeName} {attributesCount, plural, one {} other {und {attributesCountMinusOne} more}}',
  'tovima.containers.ChallengeFormScreen.creatingChallenge': 'Ihre Herausforderung wird erstellt',
  'tovima.containers.ChallengeFormScreen.updatingChallenge':
    'Ihre Herausforderung wird aktualisiert',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesText1':
    'Es gibt noch kein Ziel. Sie können eines in der Web-App hinzufügen, in den Einstellungen Ihrer Organisation.',
  'tovima.containers.ChallengeFormScreen.emptyStateObjectivesLabelText': 'Ziel',
  'tovima.containers.ChallengeFormScreen.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",

  'tovima.containers.ChallengeCommentsList.noCommentsFoundTitle':
    'Hier gibt es noch keine Kommentare',
  'tovima.containers.ChallengeCommentsList.notAvailableOffline':
    'Ohne Verbindung können Sie keine Kommentare schreiben.',
  'tovima.containers.NotificationsScreen.title': 'Benachrichtigungen',
  'tovima.containers.NotificationsScreen.noNotifications': 'Noch keine Benachrichtigungen',
  'tovima.containers.NotificationsScreen.stayTuned':
    'Bleiben Sie dran! Hier erfahren Sie, was sich bei Ihnen tut',
  'tovima.containers.NotificationsScreen.offlineStateTitle': 'Nicht verfügbar',
  'tovima.containers.NotificationsScreen.offlineStateMessage':
    'Ohne Verbindung können wir Ihre Benachrichtigungen nicht laden.\nBitte versuchen Sie es mit einer stabilen Verbindung erneut.',
  'tovima.containers.TeskCommentsScreen.title': 'Kommentare',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundTitle': 'Hier gibt es nichts zu sehen...',
  'tovima.containers.TeskCommentsScreen.noCommentsFoundText':
    'Es gibt noch keine Kommentare. Schreiben Sie den ersten in das Feld unten.',
  'tovima.containers.TeskCommentsScreen.offlineTitle':
    'Die Kommentare erscheinen, sobald Sie wieder Verbindung haben.',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsTitle': 'Fehler',
  'tovima.containers.TeskCommentsScreen.errorFetchCommentsMessage':
    'Die Kommentare dieser Tesk konnten nicht geladen werden. Bitte versuchen Sie es erneut.',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentTitle': 'Fehler',
  'tovima.containers.TeskCommentsScreen.errorCreateCommentMessage':
    'Ihr Kommentar konnte nicht gespeichert werden. Bitte versuchen Sie es erneut.',
  'tovima.containers.TeskCommentsScreen.delete': 'Löschen',
  'tovima.containers.TeskCommentsScreen.cancel': 'Abbrechen',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationTitle': 'Kommentar löschen?',
  'tovima.containers.TeskCommentsScreen.deleteCommentConfirmationMessage':
    'Möchten Sie diesen Kommentar wirklich löschen? Das lässt sich nicht rückgängig machen.',

  'tovima.components.MediaStrip.add': 'Foto hinzufügen',
  'tovima.components.MediaStrip.photo': 'Foto {number}',
  'tovima.hocs.withImagesManagement.errorTitle': 'Ihr Foto konnte nicht übernommen werden',
  'tovima.hocs.withImagesManagement.errorMessage': 'Bitte versuchen Sie es erneut.',
  'tovima.hocs.withImagesManagement.errorPickingImageTitle':
    'Das Foto konnte nicht aus der Galerie geladen werden',
  'tovima.hocs.withImagesManagement.errorPickingImageMessage': 'Details: {errorMessage}',
  'tovima.hocs.withImagesManagement.errorImageSizeMessage':
    'Das gewählte Foto ist größer als {maxImageSize} MB.\nBitte wählen Sie ein anderes.',
  'tovima.hocs.withImagesManagement.deleteConfirmationTitle': 'Foto löschen?',
  'tovima.hocs.withImagesManagement.deleteConfirmationMessage':
    'Möchten Sie dieses Foto wirklich löschen?',
  'tovima.hocs.withImagesManagement.deleteButton': 'Löschen',
  'tovima.hocs.withImagesManagement.cancelButton': 'Abbrechen',
  'tovima.hocs.withImagesManagement.takePhoto': 'Foto aufnehmen',
  'tovima.hocs.withImagesManagement.selectFromGallery': 'Aus der Galerie wählen',
  'tovima.containers.MediaManagementScreen.saveButton': 'Speichern',
  'tovima.containers.MediaManagementScreen.title': 'Fotos hinzufügen',
  'tovima.containers.MediaManagementScreen.description':
    'Sie können {maxImages, plural, one {one image} other {up to # images}} hinzufügen.',

  'tovima.containers.Profile.ControlScreen.emptyStateTitle': 'Noch keine Befunde',
  'tovima.containers.Profile.ControlScreen.emptyStateMessage':
    'Es gibt noch keine Befunde.\nSchreiben Sie den ersten in das Feld unten.',
  'tovima.containers.Profile.ControlScreen.inputPlaceholder': 'Was fällt Ihnen auf?',
  'tovima.containers.Profile.ControlScreen.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",
  'tovima.containers.Profile.ControlScreen.checklistTabTitle': 'Checkliste',
  'tovima.containers.Profile.ControlScreen.findingsTabTitle': 'Befunde',
  'tovima.containers.Profile.ControlScreen.aboutTabTitle': 'Info',
  'tovima.containers.Profile.ControlScreen.executorLabel': 'Ausgeführt von',
  'tovima.containers.Profile.ControlScreen.finishRoutineButton': 'Routine abschließen',
  'tovima.containers.Profile.ControlScreen.completeModalTitle': 'Gut gemacht',
  'tovima.containers.Profile.ControlScreen.completeModalMessage':
    'Sie haben diese Routine abgeschlossen',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineTitle': 'Keine Routine',
  'tovima.containers.Profile.ControlScreen.notFoundRoutineMessage':
    'Die gesuchte Routine wurde entfernt.',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationTitle': 'Routine löschen?',
  'tovima.containers.Profile.ControlScreen.deleteRoutineConfirmationMessage':
    'Diese Routine und ihre Befunde werden endgültig gelöscht. Das lässt sich nicht rückgängig machen.',
  'tovima.containers.Checklist.sliderValueLabel': 'Gewählter Wert: {value}',
  'tovima.containers.Checklist.noneValueLabel': 'Keiner',
  'tovima.containers.Checklist.completeRoutineButton': 'Routine abschließen',
  'tovima.containers.Checklist.editResponsesButton': 'Antworten bearbeiten',
  'tovima.containers.Checklist.saveResponsesButton': 'Antworten speichern',
  'tovima.containers.Checklist.findingAddedMessage': 'Befund erstellt',

  'tovima.modules.AppState.errorTitle': 'Fehler',
  'tovima.modules.AppState.fetchErrorMessage':
    'Ihre Tesk konnte nicht geladen werden. Bitte versuchen Sie es erneut.',
  'tovima.modules.AppState.updateErrorMessage':
    'Ihre Tesk konnte nicht aktualisiert werden. Bitte versuchen Sie es erneut.',
  'tovima.modules.AppState.deleteErrorMessage':
    'Ihre Tesk konnte nicht gelöscht werden. Bitte versuchen Sie es erneut.',
  'tovima.modules.AppState.deleteChallengeErrorMessage':
    'Ihre Herausforderung konnte nicht gelöscht werden. Bitte versuchen Sie es erneut.\n\nDetails: {details}',
  'tovima.modules.AppState.deleteChallengeContainTesks':
    'Die Herausforderung kann nicht gelöscht werden, weil sie bereits Tesks enthält',
  'tovima.modules.AppState.categoriesError':
    'Die Kategorien konnten nicht geladen werden. Bitte versuchen Sie es erneut.',
  'tovima.modules.AppState.createChallengeError':
    'Ihre Herausforderung konnte nicht erstellt werden',
  'tovima.modules.AppState.deleteCommentErrorMessage':
    'Ihr Kommentar konnte nicht gelöscht werden. Bitte versuchen Sie es erneut.\n\nDetails: {details}',
  'tovima.modules.AppState.updateTeamMembersErrorMessage':
    'Ihr Team konnte nicht aktualisiert werden. Bitte versuchen Sie es erneut.\n\nDetails: {details}',

  'tovima.containers.ExplorerScreen.tesksTabTitle': 'Tesks',
  'tovima.containers.ExplorerScreen.challengesTabTitle': 'Herausfor\u00adderungen',
  'tovima.containers.ExplorerScreen.usersTabTitle': 'Personen',
  'tovima.containers.ExplorerScreen.ListEmptyState.title': 'Hier gibt es noch nichts zu sehen',
  'tovima.containers.ExplorerScreen.ListEmptyState.message':
    'Erstellen Sie eine Tesk oder nehmen Sie an einer Herausforderung teil',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchTitle': 'Leider nichts gefunden',
  'tovima.containers.ExplorerScreen.ListEmptyState.noMatchMessage':
    'Versuchen Sie es mit anderen Suchbegriffen',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineTitle': 'Leider nichts gefunden',
  'tovima.containers.ExplorerScreen.ListEmptyState.offlineMessage':
    'Auf dem Gerät wurde nichts gefunden.\nBitte stellen Sie eine Internetverbindung her und versuchen Sie es erneut.',
  'tovima.containers.TeskCard.challengeStarts': 'Beginnt {formattedDate}',
  'tovima.containers.TeskCard.challengeEnds': 'Endet {formattedDate}',
  'tovima.containers.TeskCard.challengeClosed': 'Endete {formattedDate}',
  'tovima.containers.TeskCard.tesk': '{tesksQty, plural, one {# tesk} other {# tesks}}',

  'tovima.containers.FilterTeskScreen.filtersTabTitle': 'Filter',
  'tovima.containers.FilterTeskScreen.groupsTabTitle': 'Gruppen',
  'tovima.containers.FilterTeskScreen.header.apply': 'Anwenden',
  'tovima.containers.FilterTeskScreen.FiltersTab.group': 'Gruppe',
  'tovima.containers.FilterTeskScreen.FiltersTab.myTeams': 'Meine Teams',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType': 'Art der Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.improvementIdea': 'Verbesserungsidee',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.quickAction': 'Blitz Tesk',
  'tovima.containers.FilterTeskScreen.FiltersTab.teskType.all': 'Alle',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition': 'Status',
  'tovima.containers.FilterTeskScreen.FiltersTab.category': 'Kategorie',
  'tovima.containers.FilterTeskScreen.FiltersTab.myrole': 'Meine Rolle',
  'tovima.containers.FilterTeskScreen.FiltersTab.area': 'Bereich',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.inprogress': 'in Bearbeitung',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.readytoimplement': 'Nicht umgesetzt',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.learned': 'Gelernt',
  'tovima.containers.FilterTeskScreen.FiltersTab.condition.completed': 'Abgeschlossen',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.mytesks': 'Besitzer',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.coaching': 'Trainer',
  'tovima.containers.FilterTeskScreen.FiltersTab.role.collaborate': 'Mitarbeiter',
  'tovima.containers.FilterTeskScreen.FiltersTab.alreadySelectedGroup':
    'Wenn Sie einen Filter wählen, wird die gewählte Gruppe aufgehoben und die Tesk-Liste angepasst.',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateTitle': 'Hier gibt es nichts zu sehen...',
  'tovima.containers.FilterTeskScreen.GroupsTab.emptyStateText': 'Es gibt keine Gruppen',
  'tovima.containers.FilterTeskScreen.GroupsTab.alreadySelectedFilter':
    'Wenn Sie eine Gruppe wählen, werden die gewählten Filter aufgehoben und die Tesk-Liste angepasst.',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.businessUnits':
    'Geschäftsbereich',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.countries': 'Land',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.sites': 'Standort',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.areas': 'Bereich',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.products': 'Produkt',
  'tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen.others': 'Andere',
  'tovima.containers.FilterTeskScreen.GroupRow.details': 'Details zu {title}',
  'tovima.containers.FilterTeskScreen.WarningBanner.close': 'Schließen',

  'tovima.sagas.fetchSingleChallenge.challengeDeletedTitle': 'Herausforderung gelöscht',
  'tovima.sagas.fetchSingleChallenge.challengeDeletedMessage':
    'Diese Herausforderung wurde offenbar von jemandem in Ihrer Organisation gelöscht.',
  'tovima.queue.routineDeletedTitle': 'Routine gelöscht',
  'tovima.queue.routineDeletedMessage':
    'Diese Routine wurde offenbar von jemandem in Ihrer Organisation gelöscht.',
  'tovima.queue.unsentFindings': 'Diese Befunde konnten nicht gesendet werden:\n\n{findings}',
  'tovima.queue.findingDeletedTitle': 'Befund gelöscht',
  'tovima.queue.findingDeletedMessage':
    'Dieser Befund wurde offenbar von jemandem in Ihrer Organisation gelöscht.',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedTitle': 'Tesk gelöscht',
  'tovima.sagas.fetchSingleImprovementIdea.teskDeletedMessage':
    'Diese Verbesserungsidee wurde offenbar von jemandem in Ihrer Organisation gelöscht.',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedTitle': 'Tesk gelöscht',
  'tovima.sagas.fetchSingleQuickAction.teskDeletedMessage':
    'Diese Blitz Tesk wurde offenbar von jemandem in Ihrer Organisation gelöscht.',
  'tovima.sagas.fetchTesksForValidations.errorTitle': 'Fehler',
  'tovima.sagas.fetchTesksForValidations.errorMessage':
    'Die zu bestätigenden Tesks konnten nicht geladen werden. Bitte versuchen Sie es erneut.',
  'tovima.sagas.setTeskHighlight.errorTitle': 'Fehler',
  'tovima.sagas.setTeskHighlight.errorDescription':
    'Die Hervorhebung dieser Tesk konnte nicht geändert werden.',
  'tovima.sagas.setTeskValidation.changedTitle': 'Noch nicht bestätigt',
  'tovima.sagas.setTeskValidation.changedMessage':
    'Die Zahlen wurden inzwischen geändert. Bitte prüfen Sie sie noch einmal, bevor Sie sie bestätigen.',
  'tovima.sagas.setTeskValidation.errorTitle': 'Fehler',
  'tovima.sagas.setTeskValidation.errorDescription':
    'Diese Validierung konnte nicht geändert werden. Bitte versuchen Sie es erneut.',

  'tovima.containers.AccountSelector.noResults': 'Keine Person gefunden',
  'tovima.containers.AccountSelector.searchTermNoResult':
    'Zu "{searchInputText}" wurde leider niemand gefunden.',
  'tovima.containers.AccountSelector.inactiveUsersMessage':
    'Mindestens eine ausgewählte Person hat ihr Mendu-Konto noch nicht aktiviert. Laden Sie sie ein.',
  'tovima.containers.AccountSelector.inactiveUsersTitle': 'Inaktive Personen: ',
  'tovima.containers.AccountSelector.inactiveUsersActionClose': 'Schließen',
  'tovima.containers.AccountSelector.teamBannnerMessage':
    'Sie sehen die Mitglieder des Teams "{teamName}". Wenn Sie jemand anderen suchen, verwenden Sie die Suche oben.',
  'tovima.containers.FindingAssigneesScreen.accountsLimitMessage':
    'Sie können höchstens {limit} Personen zuweisen',

  'tovima.components.FindingAddressAlert.quickActionMessage':
    'Damit das neue Wissen erhalten bleibt, erstellen wir eine Blitz Tesk, sobald Sie diesen Befund als behoben markieren.',
  'tovima.components.FindingAddressAlert.improvementIdeaMessage':
    'Um diesen Befund zu beheben, erstellen wir eine Verbesserungsidee und führen Sie durch ihre Phasen.',

  'tovima.containers.FindingScreen.deleteFindingConfirmationTitle': 'Befund löschen?',
  'tovima.containers.FindingScreen.deleteFindingConfirmationMessage':
    'Dieser Befund wird sofort gelöscht. Das lässt sich nicht rückgängig machen.',
  'tovima.containers.FindingScreen.completedAlertText':
    'Dieser Befund wurde bereits behoben. Tippen Sie hier, um das Ergebnis zu sehen.',
  'tovima.containers.FindingScreen.inProgressAlertText':
    'Dieser Befund wird gerade behoben. Tippen Sie hier, um den Stand zu sehen.',
  'tovima.containers.FindingScreen.findingNotFoundTitle': 'Dieser Befund wurde aktualisiert',
  'tovima.containers.FindingScreen.findingNotFoundMessage':
    'Der gesuchte Befund wurde synchronisiert. Seine Angaben sind hier nicht mehr verfügbar.',
  'tovima.containers.FindingScreen.creatingTesk': 'Ihre Tesk wird erstellt...',

  'tovima.containers.FindingScreen.OfflineAlert.alertDescription':
    'Hoppla, die Verbindung ist weg.\nOffline sind einige Funktionen vielleicht nicht verfügbar.',
  'tovima.containers.FindingScreen.OfflineAlert.learnMore': 'Mehr erfahren',

  'tovima.containers.FindingScreen.AddressFindingScreen.whatDidYouDo': 'Was haben Sie getan?',
  'tovima.containers.FindingScreen.AddressFindingScreen.addressFinding': 'Befund beheben',
  'tovima.containers.FindingScreen.AddressFindingScreen.markAsResolved': 'Als behoben markieren',
  'tovima.containers.FindingScreen.AddressFindingScreen.syncPending':
    'Um diesen Befund als behoben zu markieren, muss er zuerst synchronisiert werden.',
  'tovima.containers.FindingScreen.AddressFindingScreen.creatingTesk': 'Ihre Tesk wird erstellt...',
  'tovima.containers.FindingScreen.AddressFindingScreen.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",

  'tovima.containers.FindingScreen.EditFindingScreen.editFinding': 'Befund bearbeiten',
  'tovima.containers.FindingScreen.EditFindingScreen.situation': 'Name des Befunds',
  'tovima.containers.FindingScreen.EditFindingScreen.selectOption': 'Personen auswählen',
  'tovima.containers.FindingScreen.EditFindingScreen.resolutionFlow': 'Art der Behebung',
  'tovima.containers.FindingScreen.EditFindingScreen.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundTitle':
    'Dieser Befund wurde aktualisiert',
  'tovima.containers.FindingScreen.EditFindingScreen.findingNotFoundMessage':
    'Der gesuchte Befund wurde synchronisiert. Seine Angaben sind hier nicht mehr verfügbar.',

  'tovima.containers.FindingsToAddress.title': 'Zu behebende Befunde',
  'tovima.containers.FindingsToAddress.emptyStateTitle': 'Alles erledigt!',
  'tovima.containers.FindingsToAddress.emptyStateMessage':
    'Es gibt keine weiteren Befunde zu beheben.\nEinen schönen Tag!',

  'tovima.containers.Profile.takePicture': 'Foto aufnehmen',
  'tovima.containers.Profile.selectPicture': 'Foto auswählen',
  'tovima.containers.Profile.deletePicture': 'Foto löschen',
  'tovima.containers.Profile.deleteImageConfirmationTitle': 'Profilbild löschen?',
  'tovima.containers.Profile.deleteImageConfirmationMessage':
    'Möchten Sie Ihr Profilbild wirklich löschen? ',
  'tovima.containers.Profile.deleteButton': 'Löschen',
  'tovima.containers.Profile.cancelButton': 'Abbrechen',
  'tovima.containers.Profile.changePicture': 'Profilbild ändern',
  'tovima.containers.Profile.showPicture': 'Profilbild',
  'tovima.containers.Profile.offlineAlert':
    'Ohne stabile Internetverbindung können die neuesten Inhalte Ihres Profils nicht geladen werden.',
  'tovima.containers.Profile.offlineAlertThirdPerson':
    'Ohne stabile Internetverbindung können die neuesten Inhalte des Profils nicht geladen werden.',
  'tovima.containers.Profile.understoodOfflineAlert': 'Verstanden',
  'tovima.containers.Profile.offlineTitle': 'Tesk-Inhalt kann nicht geladen werden',
  'tovima.containers.Profile.offlineMessage':
    'Die Verbindung ist schwach oder fehlt.\nBitte versuchen Sie es später erneut.',
  'tovima.containers.Profile.status.pointsLabel': 'Punkte',
  'tovima.containers.Profile.status.activity': 'Aktivität',
  'tovima.containers.Profile.status.myTesks': 'Tesks',
  'tovima.containers.Profile.status.aboutMe': 'Info',

  'tovima.containers.ProfileScreem.emptyState.title': 'Noch nichts zu sehen',
  'tovima.containers.ProfileScreem.emptyState.message':
    'Erstellen Sie eine Tesk, um Aktivitäten in Ihrem Profil zu sehen',
  'tovima.containers.ProfileScreem.emptyState.messageThirdPerson':
    'Für diese Person gibt es keine Aktivitäten',

  'tovima.containers.Profile.Activity.lastCompletedTesks': 'Zuletzt abgeschlossene Tesks',
  'tovima.containers.Profile.Activity.recentCollabors': 'Zuletzt gearbeitet mit',
  'tovima.containers.Profile.Activity.PerformanceCard.title': 'Erfolge',
  'tovima.containers.Profile.Activity.PerformanceCard.hightlighted': 'hervor\u00adgehobene Tesks',
  'tovima.containers.Profile.Activity.PerformanceCard.completed': 'abge\u00adschlossene Tesks',
  'tovima.containers.Profile.Activity.PerformanceCard.inProgress': 'Tesks in Bearbeitung',
  'tovima.containers.Profile.EmptyLatestTesks.title': 'Noch nichts zu sehen',
  'tovima.containers.Profile.EmptyLatestTesks.message':
    'Erstellen Sie eine Tesk, um Aktivitäten in Ihrem Profil zu sehen.',
  'tovima.containers.Profile.EmptyLatestTesks.messageThirdPerson':
    'Für diese Person gibt es keine Aktivitäten.',
  'tovima.componets.ProfileTeskCard.improvementIdea': 'Verbesserungsidee',
  'tovima.componets.ProfileTeskCard.quickAction': 'Blitz Tesk',

  'tovima.containers.Profile.About.AboutCard.about': 'Info',
  'tovima.containers.Profile.About.AboutCard.location': 'Standort',
  'tovima.containers.Profile.About.AboutCard.tags': 'Schlagwörter',
  'tovima.containers.Profile.About.SkillsCard.skills': 'Fähigkeiten',
  'tovima.containers.Profile.EmptySkills.title': 'Hier gibt es nichts zu sehen...',
  'tovima.containers.Profile.EmptySkills.message':
    'Es gibt noch keine Fähigkeiten.\nTippen Sie auf Bearbeiten, um welche hinzuzufügen',
  'tovima.containers.Profile.EmptySkills.messageThirdPerson': 'Es gibt noch keine Fähigkeiten.',

  'tovima.Profile.EditPersonalInformation.title': 'Persönliche Daten',
  'tovima.Profile.EditPersonalInformation.save': 'Speichern',
  'tovima.Profile.EditPersonalInformation.firstNameLabel': 'Vorname',
  'tovima.Profile.EditPersonalInformation.firstNamePlaceholder': 'Robin',
  'tovima.Profile.EditPersonalInformation.lastNameLabel': 'Nachname',
  'tovima.Profile.EditPersonalInformation.lastNamePlaceholder': 'Sommer',
  'tovima.Profile.EditPersonalInformation.nicknameLabel': 'Spitzname',
  'tovima.Profile.EditPersonalInformation.nicknamePlaceholder': 'Rob',
  'tovima.Profile.EditPersonalInformation.emailLabel': 'Email',
  'tovima.Profile.EditPersonalInformation.jobPositionLabel': 'Position',
  'tovima.Profile.EditPersonalInformation.jobPositionPlaceholder': 'Montageleitung',
  'tovima.Profile.EditPersonalInformation.employeIdLabel': 'Personalnummer',
  'tovima.Profile.EditPersonalInformation.employeeIdPlaceholder': '153682',
  'tovima.Profile.EditPersonalInformation.locationLabel': 'Standort',
  'tovima.Profile.EditPersonalInformation.tagsLabel': 'Schlagwörter',
  'tovima.Profile.EditPersonalInformation.requiredField': 'Dieses Feld ist erforderlich.',
  'tovima.Profile.EditPersonalInformation.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",
  'tovima.containers.ProfileLocationsScreen.applyButton': 'Anwenden',
  'tovima.containers.ProfileTags.applyButton': 'Anwenden',
  'tovima.containers.Profile.EditSkills.editSkills': 'Fähigkeiten',
  'tovima.containers.Profile.EditSkills.save': 'Speichern',
  'tovima.containers.Profile.EditSkills.addANewSkill': 'Neue Fähigkeit',
  'tovima.containers.Profile.EditSkills.addButton': 'Hinzufügen',
  'tovima.containers.Profile.EditSkills.skillAlreadyExists': 'Diese Fähigkeit gibt es bereits',
  'tovima.containers.Profile.EditSkills.invalidCharacterError':
    "Entfernen Sie das Zeichen '{invalidCharacter}', um fortzufahren",

  'tovima.containers.Profile.status.settings': 'Einstellungen',
  'tovima.containers.Profile.status.account': 'Konto',
  'tovima.containers.Profile.status.about': 'Über diese App',
  'tovima.containers.Profile.status.legalInformation': 'Rechtliche Informationen',
  'tovima.containers.Profile.status.termsOfService': 'Nutzungsbedingungen',
  'tovima.containers.Profile.status.privacyPolicy': 'Datenschutzerklärung',
  'tovima.containers.Profile.status.version': 'Version {version}',
  'tovima.containers.Profile.status.copyright': '© {year} Mendu. Alle Rechte vorbehalten.',
  'tovima.containers.Profile.status.changePassword': 'Passwort ändern',
  'tovima.containers.Profile.status.language': 'Sprache',
  'tovima.containers.Profile.status.emailNotifications': 'E-Mail-Benachrichtigungen',
  'tovima.containers.Profile.status.emailNotificationsText':
    'Sie erhalten E-Mails zu allem, was an Ihrem Standort geschieht.',
  'tovima.containers.Profile.status.weeklyReport': 'Wochenbericht',
  'tovima.containers.Profile.status.weeklyReportText':
    'Sie erhalten jede Woche einen Bericht über Ihre Aktivitäten und die Ihres Standorts.',
  'tovima.containers.Profile.status.pushNotifications': 'Push-Benachrichtigungen',
  'tovima.containers.Profile.status.pushNotificationsText':
    'Sie erhalten Push-Benachrichtigungen auf allen Mobilgeräten, auf denen Sie angemeldet sind.',
  'tovima.containers.Profile.status.shareAnalytics': 'Analysedaten mit Mendu teilen',
  'tovima.containers.Profile.status.shareAnalyticsText1':
    'Wir erfassen einige Daten zu Ihren Aktivitäten, damit die App für Sie so gut wie möglich wird.',
  'tovima.containers.Profile.status.shareAnalyticsText2':
    'Wenn Sie das ausschalten, erreichen Sie unseren Support nicht mehr im Chat, sondern nur noch per E-Mail.',
  'tovima.containers.Profile.status.newPassword': 'Neues Passwort',
  'tovima.containers.Profile.status.confirmPassword': 'Neues Passwort bestätigen',
  'tovima.containers.Profile.status.security': 'Sicherheit',
  'tovima.containers.Profile.status.passwordNotMatch': 'Die Passwörter stimmen nicht überein.',
  'tovima.containers.Profile.status.updatePassword': 'Passwort ändern',
  'tovima.containers.Profile.status.passwordUpdateSuccess': 'Passwort geändert!',
  'tovima.containers.Profile.status.passwordUpdateError':
    'Das Passwort konnte nicht geändert werden.',
  'tovima.containers.Profile.status.weak': 'Schwach',
  'tovima.containers.Profile.status.shabby': 'Nicht schlecht',
  'tovima.containers.Profile.status.strong': 'Stark',
  'tovima.containers.Profile.status.excellent': 'Ausgezeichnet!',
  'tovima.profileScreen.Account.language': 'Sprache',
  'tovima.profileScreen.Account.save': 'Speichern',
  'tovima.profileScreen.Account.changingLangMessage': 'Sprache wird geändert...',

  'tovima.containers.Camera.errorTakingPhotoTitle': 'Ihr Foto konnte nicht aufgenommen werden',
  'tovima.containers.Camera.tryAgainMessage': 'Bitte versuchen Sie es erneut.',
  'tovima.containers.Camera.errorPermissionTitle':
    'Wir brauchen Ihre Erlaubnis, um Fotos aufzunehmen und zu speichern',
  'tovima.containers.Camera.flash':
    'Blitz: {flashMode, select, on {an} off {aus} other {automatisch}}',
  'tovima.containers.Camera.switchCamera': 'Kamera wechseln',

  'tovima.containers.ChallengeSettingsLocation.applyButton': 'Anwenden',

  'tovima.containers.ChallengeSettingsTags.applyButton': 'Anwenden',

  'tovima.containers.UploadMediaScreen.title': 'Foto hinzufügen',
  'tovima.containers.UploadMediaScreen.description': 'Sie können nur ein Foto pro Phase hinzufügen',

  'tovima.hocs.withImagePicking.errorTitle': 'Ihr Foto konnte nicht übernommen werden',
  'tovima.hocs.withImagePicking.errorMessage': 'Bitte versuchen Sie es erneut.',
  'tovima.hocs.withImagePicking.errorPickingImageTitle':
    'Das Foto konnte nicht aus der Galerie geladen werden',
  'tovima.hocs.withImagePicking.errorPickingImageMessage': 'Meldung: {errorMessage}',
  'tovima.hocs.withImagePicking.deleteConfirmationTitle': 'Foto löschen?',
  'tovima.hocs.withImagePicking.deleteConfirmationMessage':
    'Möchten Sie dieses Foto wirklich löschen?',
  'tovima.hocs.withImagePicking.deleteButton': 'Löschen',
  'tovima.hocs.withImagePicking.cancelButton': 'Abbrechen',

  'tovima.components.ImageGallery.title': 'Foto',
  'tovima.components.ImageGallery.error': 'Das Foto konnte nicht geladen werden.',
});
